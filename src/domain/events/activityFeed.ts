/** Counted in UTF-16 units, as text fields do. */
export const MAX_COMMENT_LENGTH = 1000;
