/** Posters are drawn on this sheet, with room to breathe at the edges. */
export const WIDTH = 1080;
export const HEIGHT = 1350;
export const MARGIN = 72;
export const CENTRE = WIDTH / 2;
