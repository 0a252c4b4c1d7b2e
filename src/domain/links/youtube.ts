export const INVALID_YOUTUBE_URL_ERROR_MESSAGE = 'Invalid YouTube URL. Note: YouTube Shorts are not supported.';

export const youtubeVideoRegex =
  /^(?:https?:\/\/)?(?:www\.|m\.)?(?:youtube\.com|youtu\.be)\/(?:embed\/)?watch\?(?:[^\s#]*&)?v=([\w-]{11})/i;
const youtubeShortLinkRegex = /^(?:https?:\/\/)?(?:www\.)?youtu\.be\/([\w-]{11})/i;

const findVideoId = (text: string) =>
  (youtubeVideoRegex.exec(text.trim()) ?? youtubeShortLinkRegex.exec(text.trim()))?.[1];

export const isValidYoutubeUrl = (text: string): boolean => !!findVideoId(text);

/**
 * The link without what follows the video's id, in its own letter case: ids are case-sensitive. That of a phone's page
 * ("m.") becomes the one for everybody.
 */
export function cleanYoutubeVideoUrl(text: string): string {
  if (!isValidYoutubeUrl(text)) throw new Error(INVALID_YOUTUBE_URL_ERROR_MESSAGE);
  return text
    .trim()
    .replace(/([?&]v=[\w-]{11}).*$/is, '$1')
    .replace(/^(?:https?:\/\/)?(?:m\.)?/i, 'https://');
}

export function parseYoutubeVideoId(text: string): string {
  const id = findVideoId(text);
  if (!id) throw new Error(INVALID_YOUTUBE_URL_ERROR_MESSAGE);
  return id;
}

export const buildYoutubeVideoUrl = (id: string): string =>
  cleanYoutubeVideoUrl(`https://www.youtube.com/watch?v=${id}`);
