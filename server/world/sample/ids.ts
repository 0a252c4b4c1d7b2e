import { createHash } from 'node:crypto';
import type { Id } from '../records';

/** The same id at every start: links and bookmarks into the sample world keep working. */
export const sampleId = (kind: string, name: string): Id =>
  `65b8d180${createHash('sha256').update(`${kind} ${name}`).digest('hex').slice(0, 16)}`;
