/*
 * Paints a looping animation by writing twelve SVG frames and letting sharp join them into one
 * GIF.
 */
import sharp from 'sharp';

const SIDE = 320;
const FRAMES = 12;
const DOTS = 8;

function frame(hue: number, progress: number) {
  const dots = Array.from({ length: DOTS }, (_, index) => {
    // The added 1 keeps the value positive before the wrap. Index 2 at progress 0.5 gives 0.75 and
    // a radius of 24.5. Progress 1 would equal progress 0, so the last frame runs into the first
    // without a jump.
    const radius = 8 + 22 * ((index / DOTS + 1 - progress) % 1);
    const turn = `rotate(${(360 * index) / DOTS} ${SIDE / 2} ${SIDE / 2})`;
    return `<circle cx="${SIDE / 2}" cy="56" r="${radius}" transform="${turn}" fill="hsl(${hue + index * 9},90%,62%)"/>`;
  });
  const ground = `<rect width="${SIDE}" height="${SIDE}" fill="hsl(${hue},60%,12%)"/>`;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}">${ground}${dots.join('')}</svg>`,
  );
}

/** An animated GIF: a ring of lights, in one of ten colours. */
export function paintLoop(number: number): Promise<Buffer> {
  const frames = Array.from({ length: FRAMES }, (_, index) => frame(number * 36, index / FRAMES));
  return sharp(frames, { join: { animated: true } })
    .gif({ delay: frames.map(() => 80), effort: 1 })
    .toBuffer();
}
