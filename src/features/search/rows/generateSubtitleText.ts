/**
 * Joins the parts of a row's subtitle with dots, shortening marked ones and skipping empty ones.
 */
export type Subtitle = { text?: string; truncate?: boolean };

const MAX_LENGTH = 25;

export const generateSubtitleText = (subtitles: Subtitle[] = []) =>
  subtitles
    .map(({ text = '', truncate }) => (truncate && text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}...` : text))
    .filter(Boolean)
    .join(' · ');
