const FADE = 0.15;

/**
 * Where a picture that is shown whole leaves its box open, and so must fade into the backdrop. Both ratios are width
 * over height; the stops run from 0 to 1 through the box.
 */
export function openEdges(pictureRatio: number, boxRatio: number) {
  const isWider = pictureRatio > boxRatio;
  const inset = (1 - (isWider ? boxRatio / pictureRatio : pictureRatio / boxRatio)) / 2;
  const end = 1 - inset;
  const fade = (end - inset) * FADE;
  return {
    axis: isWider ? 'vertical' : 'horizontal',
    stops: [inset, inset + fade, end - fade, end],
  } as const;
}
