import { prependHttpsProtocolIfMissing } from './webAddresses';

export const INVALID_YOUTUBE_URL_ERROR_MESSAGE = 'Invalid YouTube URL. Note: YouTube Shorts are not supported.';

export const youtubeVideoRegex =
  /^(?:https:\/\/)?(?:www\.)?(?:youtube\.com|youtu\.be)\/(?:embed\/)?watch\?v=([\w-]{11})/i;
const youtubeShortLinkRegex = /^(?:https:\/\/)?(?:www\.)?youtu\.be\/([\w-]{11})/i;

const findVideoId = (text: string) => (youtubeVideoRegex.exec(text) ?? youtubeShortLinkRegex.exec(text))?.[1];

export const isValidYoutubeUrl = (text: string): boolean => !!findVideoId(text);

/** The link without what follows the video's id, in its own letter case: ids are case-sensitive. */
export function cleanYoutubeVideoUrl(text: string): string {
  if (!isValidYoutubeUrl(text)) throw new Error(INVALID_YOUTUBE_URL_ERROR_MESSAGE);
  return prependHttpsProtocolIfMissing(text.replace(/&(?!v=).*$/s, ''));
}

export function parseYoutubeVideoId(text: string): string {
  const id = findVideoId(text);
  if (!id) throw new Error(INVALID_YOUTUBE_URL_ERROR_MESSAGE);
  return id;
}

export const buildYoutubeVideoUrl = (id: string): string =>
  cleanYoutubeVideoUrl(`https://www.youtube.com/watch?v=${id}`);
