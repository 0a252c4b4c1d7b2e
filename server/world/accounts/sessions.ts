import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Id } from '../ids';

const DAY = 24 * 60 * 60;
/** How long before its end a token is replaced. */
const RENEW_WITHIN = 7 * DAY;

export type SessionClaims = {
  /** The account's id, or the id of the scanner PIN. */
  id: Id;
  type: 'account' | 'pin';
  payload: { operator?: string };
  /** Stays the same when the token is renewed, so that a logout ends all tokens of one sign-in. */
  session: string;
  iat: number;
  exp: number;
};

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export type Sessions = ReturnType<typeof createSessions>;

/** Signed session tokens. Only revoked sessions are remembered, so that people stay signed in when the server restarts. */
export function createSessions({
  secret,
  lifetime = 30 * DAY,
}: {
  secret: string;
  /** In seconds. */
  lifetime?: number;
}) {
  const revoked = new Set<string>();
  const seconds = () => Math.floor(Date.now() / 1000);
  const sign = (body: string) => createHmac('sha256', secret).update(`${HEADER}.${body}`).digest();

  function issue(claims: Pick<SessionClaims, 'id' | 'type'> & Partial<Pick<SessionClaims, 'payload' | 'session'>>) {
    const iat = seconds();
    const body = encode({ payload: {}, session: randomUUID(), ...claims, iat, exp: iat + lifetime });
    return `${HEADER}.${body}.${sign(body).toString('base64url')}`;
  }

  /** The claims of a token that this server signed, that has not run out and was not revoked. */
  function read(token: string): SessionClaims | null {
    const [header, body, signature, ...rest] = token.split('.');
    if (header !== HEADER || !body || !signature || rest.length) return null;
    const given = Buffer.from(signature, 'base64url');
    const expected = sign(body);
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
    const claims: SessionClaims = JSON.parse(Buffer.from(body, 'base64url').toString());
    return claims.exp > seconds() && !revoked.has(claims.session) ? claims : null;
  }

  return {
    issue,
    read,
    revoke: (claims: SessionClaims) => void revoked.add(claims.session),
    renewal: (claims: SessionClaims) =>
      claims.exp - seconds() < RENEW_WITHIN && !revoked.has(claims.session) ? issue(claims) : null,
  };
}
