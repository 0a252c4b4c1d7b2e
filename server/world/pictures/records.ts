import type { Id } from '../ids';

/** The colour that a picture is remembered by, and shades of it. A picture in greys has none. */
export type ImageColors = { vibrant: string; lightVibrant?: string; darkVibrant?: string; muted?: string };

type PictureLook = { blurHash: string; palette?: ImageColors };

export type StoredPicture = { body: Uint8Array; format: 'jpeg' | 'png' | 'webp' | 'gif' };

/** A place for one picture. Its key is gone once it has been tried, and it has no `picture` until one has come. */
export type Upload = {
  /** Visitors may fill the form of an event before they have an account. */
  accountId?: Id;
  key?: string;
  /** In milliseconds. */
  expiresAt: number;
  maxBytes: number;
  picture?: StoredPicture;
};

type StockPicture = { image: string; photographer: string; words: string };

export const pictureTables = () => ({
  uploads: new Map<Id, Upload>(),
  /** By the picture's address. */
  pictureLooks: new Map<string, PictureLook>(),
  stockPictures: [] as StockPicture[],
});
