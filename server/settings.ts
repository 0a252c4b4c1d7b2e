/*
 * Reads the server's settings from the environment once, when the module loads, and supplies the
 * session key on request.
 */
import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/**
 * A value that is no number would give NaN, not 4000.
 */
export const port = Number(process.env.PORT || 4000);
export const appOrigin = process.env.VEXO_APP_ORIGIN || 'http://localhost:8081';
export const isDevelopment = process.env.NODE_ENV !== 'production';
/**
 * Tells whether a key is set without exporting the key.
 */
export const hasPaymentProvider = !!process.env.VEXO_STRIPE_SECRET_KEY;
export const googlePlacesKey = process.env.VEXO_GOOGLE_PLACES_API_KEY;
export const supportEmail = process.env.VEXO_SUPPORT_EMAIL || 'support@vexo.example';
export const intercomSecret = process.env.VEXO_INTERCOM_SECRET || undefined;

const SECRET_FILE = path.join(__dirname, '..', '.expo', 'server-secret');

/** The key that signs session tokens: a setting, or one made for this machine, so that a restart signs nobody out. */
export function getSessionSecret(): string {
  // A key from the environment wins, and then the file is neither read nor made.
  if (process.env.VEXO_SESSION_SECRET) return process.env.VEXO_SESSION_SECRET;
  // Made once and kept: with a new key, tokens signed with the old one would no longer verify.
  if (!existsSync(SECRET_FILE)) {
    mkdirSync(path.dirname(SECRET_FILE), { recursive: true });
    // 32 random bytes give 43 base64url characters. Mode 0o600 lets the file's owner alone read
    // and write it.
    writeFileSync(SECRET_FILE, randomBytes(32).toString('base64url'), { mode: 0o600 });
  }
  return readFileSync(SECRET_FILE, 'utf8');
}
