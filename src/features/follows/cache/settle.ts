import { type Happening, happened } from '@/services/api/happened';

/**
 * Reloads the lists after a write, also after a failed one: the server may have carried it out. A success waits for
 * them, so that its spinner gives way to the new state; a failure doesn't, since the lists may be out of reach too.
 */
export async function settle(happening: Happening, error: unknown) {
  const reloaded = happened(happening);
  if (!error) await reloaded;
}
