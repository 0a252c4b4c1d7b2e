import { createHash } from 'node:crypto';
import type { Id } from '../ids';

/** The same id at every start: links and bookmarks into the sample world keep working. */
export const sampleId = (kind: string, name: string): Id =>
  `65b8d180${createHash('sha256').update(`${kind} ${name}`).digest('hex').slice(0, 16)}`;

export const accountIdOf = (handle: string) => sampleId('account', handle);
export const groupIdOf = (url: string) => sampleId('group', url);
export const eventIdOf = (url: string) => sampleId('event', url);
export const ticketIdOf = (url: string, name: string) => sampleId('ticket', `${url} ${name}`);
