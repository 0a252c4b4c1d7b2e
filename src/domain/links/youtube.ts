import { prependHttpsProtocolIfMissing } from './webAddresses';

export const INVALID_YOUTUBE_URL_ERROR_MESSAGE = 'Invalid YouTube URL. Note: YouTube Shorts are not supported.';

export const youtubeVideoRegex =
  /^(?:https:\/\/)?(?:www\.)?(?:youtube\.com|youtu\.be)\/(?:embed\/)?watch\?v=[a-z0-9_-]{11}/;
const youtubeShortLinkRegex = /^(?:https:\/\/)?(?:www\.)?youtu\.be\/[a-z0-9_-]{11}/;

export function isValidYoutubeUrl(text: string): boolean {
  const link = text.toLowerCase();
  return youtubeVideoRegex.test(link) || youtubeShortLinkRegex.test(link);
}

/** The link without what follows the video's id, in its own letter case: ids are case-sensitive. */
export function cleanYoutubeVideoUrl(text: string): string {
  if (!isValidYoutubeUrl(text)) throw new Error(INVALID_YOUTUBE_URL_ERROR_MESSAGE);
  return prependHttpsProtocolIfMissing(text.replace(/&(?!v=).*$/s, ''));
}

export function parseYoutubeVideoId(text: string): string {
  const link = cleanYoutubeVideoUrl(text);
  const [, id] = link.includes('/watch?v=') ? link.split(/&?v=/) : (/youtu\.be\/([^?]*)/i.exec(link) ?? []);
  if (!id) throw new Error(`Invalid youtube url, no ID parsed: ${text}`);
  return id;
}

export const buildYoutubeVideoUrl = (id: string): string =>
  cleanYoutubeVideoUrl(`https://www.youtube.com/watch?v=${id}`);
