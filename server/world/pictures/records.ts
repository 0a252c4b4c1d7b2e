import type { Id } from '../ids';

/** A picture that somebody uploads. It has no `body` until its bytes have come. */
export type Upload = { accountId: Id; key: string; maxBytes: number; type?: string; body?: Uint8Array };

export const pictureTables = () => ({
  uploads: new Map<string, Upload>(),
});
