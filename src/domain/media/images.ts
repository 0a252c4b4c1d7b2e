import { getWebOrigins } from '../origins';

export const ImageTypes = [
  'event-flyer',
  'account-avi',
  'group-avi',
  'group-header',
  'lineup-photo',
  'venue-photo',
  'event-playlist',
] as const;
export type ImageType = (typeof ImageTypes)[number];

export const ImageTypeToFileSizeLimitMb: Record<ImageType, number> = {
  'event-flyer': 10,
  'account-avi': 5,
  'group-avi': 5,
  'group-header': 10,
  'lineup-photo': 5,
  'venue-photo': 10,
  'event-playlist': 10,
};

const RESIZER_PATH = '/cdn-cgi/image/';

/** The address of a resized copy of a stored picture. The production origin makes the copies for every build. */
export function buildCloudflareImageUrl(
  source: string,
  options: Record<string, string | number | boolean | null | undefined>,
): string {
  if (source.includes(RESIZER_PATH)) return source;
  const optionText = Object.entries(options)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join(',');
  try {
    return new URL(`${optionText}/${source}`, getWebOrigins().production + RESIZER_PATH).href;
  } catch (error) {
    console.warn('Error creating Cloudflare image URL:', error);
    return source;
  }
}
