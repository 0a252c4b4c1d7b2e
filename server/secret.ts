import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const FILE = path.join(__dirname, '..', '.expo', 'server-secret');

/** The key that signs session tokens: a setting, or one made for this machine, so that a restart signs nobody out. */
export function getSessionSecret(): string {
  if (process.env.VEXO_SESSION_SECRET) return process.env.VEXO_SESSION_SECRET;
  if (!existsSync(FILE)) {
    mkdirSync(path.dirname(FILE), { recursive: true });
    writeFileSync(FILE, randomBytes(32).toString('base64url'), { mode: 0o600 });
  }
  return readFileSync(FILE, 'utf8');
}
