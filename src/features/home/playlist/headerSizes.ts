export const EXPANDED_IMAGE_HEIGHT = 220;
export const STRIP_HEIGHT = 62;
export const EXPANDED_HEADER_HEIGHT = EXPANDED_IMAGE_HEIGHT + STRIP_HEIGHT;

/** The title's sizes [expanded, collapsed], short and long, for windows from this width on. */
const TITLE_SIZES = [
  { minWidth: 768, short: [30, 24], long: [26, 20] },
  { minWidth: 390, short: [30, 20], long: [26, 18] },
  { minWidth: 0, short: [28, 18], long: [24, 16] },
];

export function getHeaderTitleSizeConfig(titleLength: number, windowWidth: number) {
  const { short, long } = TITLE_SIZES.find(({ minWidth }) => windowWidth >= minWidth) ?? TITLE_SIZES[0];
  const [expandedTitleSize, collapsedTitleSize] = titleLength > 20 ? long : short;
  return { expandedTitleSize, collapsedTitleSize };
}
