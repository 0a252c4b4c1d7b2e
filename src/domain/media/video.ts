import { MEGABYTE } from '../units';

export const VideoProviders = ['cloudflare', 'vimeo'] as const;
export const VideoTypes = ['short-form'] as const;

/** Why the video service refuses an upload. */
export const CloudflareVideoErrorCodes = [
  'ERR_NON_VIDEO',
  'ERR_DURATION_EXCEED_CONSTRAINT',
  'ERR_FETCH_ORIGIN_ERROR',
  'ERR_MALFORMED_VIDEO',
  'ERR_DURATION_TOO_SHORT',
  'ERR_UNKNOWN',
] as const;

export const MAX_VIDEO_FLYER_MS = 15_000;
export const MAX_VIDEO_FLYER_BYTES = 15 * MEGABYTE;
