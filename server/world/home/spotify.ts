import { createHash, randomBytes } from 'node:crypto';
import type { Id } from '../ids';
import { minutesFromNow, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { SpotifyCode } from './records';

const CODE_MINUTES = 10;

const secret = () => randomBytes(24).toString('base64url');

/** The stand-in's half of a consent. */
export function issueSpotifyCode({ standInSpotify: { codes } }: World, request: Omit<SpotifyCode, 'expiresAt'>) {
  for (const [code, { expiresAt }] of codes) if (expiresAt <= now()) codes.delete(code);
  const code = secret();
  codes.set(code, { ...request, expiresAt: minutesFromNow(CODE_MINUTES) });
  return code;
}

type Consent = { code: string; redirectUri: string; codeVerifier: string };

/** A code works once, and only for who began the request: nobody else knows the verifier. */
export function exchangeSpotifyCode(world: World, accountId: Id, { code, redirectUri, codeVerifier }: Consent) {
  const issued = world.standInSpotify.codes.get(code);
  const challenge = createHash('sha256').update(codeVerifier).digest('base64url');
  if (issued?.challenge !== challenge || issued.redirectUri !== redirectUri || issued.expiresAt <= now())
    throw new Refusal('BAD_REQUEST', "Spotify didn't accept this connection. Please try again.");
  world.standInSpotify.codes.delete(code);
  world.spotifyLinks.set(accountId, { accessToken: secret() });
}

export function syncSpotifyAccount(world: World, accountId: Id) {
  const link = world.spotifyLinks.get(accountId);
  if (!link) throw new Refusal('BAD_REQUEST', 'Connect Spotify first.');
  link.taste = world.standInSpotify.taste;
}
