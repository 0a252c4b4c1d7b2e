import type { World } from '../world/world';
import { paintingAt } from './library';

/** Draws the world's pictures before anybody asks for them: light and blur take seconds the first time. */
export async function drawAhead({ events, accounts, groups }: World) {
  const addresses = new Set([
    ...[...events.values()].map(({ flyer }) => flyer),
    ...[...groups.values()].flatMap(({ aviLocation, header }) => [aviLocation, header]),
    ...[...accounts.values()].map(({ avi }) => avi),
  ]);
  for (const address of addresses) if (address) await paintingAt(new URL(address).pathname);
}
