/** In UTF-16 units, as a text field counts them. */
export const MAX_COMMENT_LENGTH = 1000;
