import { colord, extend } from 'colord';
import mixPlugin from 'colord/plugins/mix';

extend([mixPlugin]);

/** A colour with a share of another one in it. */
export const tint = (colour: string, other: string, share: number) => colord(colour).mix(other, share).toHex();
