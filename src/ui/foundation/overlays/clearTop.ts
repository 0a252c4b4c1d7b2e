import type { LayoutRectangle } from 'react-native';

const GAP = 8;

/**
 * The top edge that puts `strip` into the lowest gap between the frames. If all gaps lie above `highest`, it only keeps
 * clear of the lowest frame: the bar or button at the edge of the screen.
 */
export function clearTop(strip: LayoutRectangle, frames: LayoutRectangle[], highest: number) {
  const lowestFirst = frames
    .filter(({ x, width, height }) => height > 0 && x < strip.x + strip.width && x + width > strip.x)
    .sort((a, b) => b.y + b.height - (a.y + a.height));
  const tops = [strip.y];
  for (const { y, height } of lowestFirst) {
    const top = tops[tops.length - 1];
    if (y < top + strip.height && y + height > top) tops.push(y - GAP - strip.height);
  }
  const top = tops[tops.length - 1];
  return top < highest ? (tops[1] ?? top) : top;
}
