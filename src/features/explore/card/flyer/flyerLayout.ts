export type Size = { width: number; height: number };

export const AVATAR_SIZE_PX = 45;
const MAX_ROTATION_DEG = 25;

/** The flyer, whole and as large as its area allows: 97 % of its frame along its longer side. */
export function fitFlyer(root: Size, aspectRatio: number): Size {
  const frameWidth = root.width * 0.9;
  const width =
    aspectRatio >= 1
      ? Math.min(frameWidth * 0.97, root.height * aspectRatio)
      : Math.min(frameWidth, root.height * 0.97 * aspectRatio);
  return { width, height: width / aspectRatio };
}

export const getRandomBetween = (low: number, high: number) => low + Math.random() * (high - low);

type Bubble = { index: number; numAvatars: number; rootSize: Size; imageSize: Size };

/** What chance decides about a bubble's place, once. */
export const drawBubbleLot = () => ({
  sideways: getRandomBetween(-10, 10),
  depth: getRandomBetween(0, 1),
  tilt: getRandomBetween(0, MAX_ROTATION_DEG),
});

/** Bubbles sit in pairs on the flyer's left and right edge, each pair in its own slice of the height. */
export function placeBubble({ index, numAvatars, rootSize, imageSize }: Bubble, lot: ReturnType<typeof drawBubbleLot>) {
  const isLeft = index % 2 === 0;
  const left = (rootSize.width - imageSize.width - AVATAR_SIZE_PX) / 2;
  const top = (rootSize.height - imageSize.height - AVATAR_SIZE_PX) / 2;
  const slice = imageSize.height / (numAvatars / 2);
  return {
    x: left + (isLeft ? 0 : imageSize.width) + lot.sideways,
    // On a small phone the flyer fills its area, and its bubbles may not reach up into the tabs.
    y: Math.max(0, top + slice * Math.floor(index / 2) + lot.depth * (slice - AVATAR_SIZE_PX)),
    rotation: isLeft ? -lot.tilt : lot.tilt,
  };
}
