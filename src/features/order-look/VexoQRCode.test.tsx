import { render, screen } from '@testing-library/react-native';
import jsQR from 'jsqr';
import { drawCode, VexoQRCode } from './VexoQRCode';

const SCALE = 4;
const MARGIN = 4;

/** Paints the code as a phone would, with a disc of `hidden` modules over its centre, and reads it back. */
function read(text: string, hidden = 0) {
  const { path, modules } = drawCode(text);
  const side = (modules + 2 * MARGIN) * SCALE;
  const pixels = new Uint8ClampedArray(side * side * 4).fill(255);
  for (const [, x, y] of path.matchAll(/M(\d+) (\d+)/g)) {
    if (Math.hypot(Number(x) + 0.5 - modules / 2, Number(y) + 0.5 - modules / 2) < hidden / 2) continue;
    for (let row = 0; row < SCALE; row++) {
      const start = ((Number(y) + MARGIN) * SCALE + row) * side + (Number(x) + MARGIN) * SCALE;
      for (let pixel = start; pixel < start + SCALE; pixel++) pixels.fill(0, pixel * 4, pixel * 4 + 3);
    }
  }
  return jsQR(pixels, side, side)?.data;
}

// The shortest and the longest address of a ticket. The logo of a ticket's card is 47 points wide, its modules 8.
test.each([50, 62])('a ticket of %i characters is read in spite of the logo', (length) => {
  const ticket = `https://${'v'.repeat(length - 41)}/tickets/0123456789abcdef01234567`;
  expect(ticket).toHaveLength(length);
  expect(read(ticket, 47 / 8)).toBe(ticket);
});

test('there is no code without anything to say', async () => {
  const { rerender } = await render(<VexoQRCode data="" />);
  expect(screen.queryByRole('img')).toBeNull();
  await rerender(<VexoQRCode data="https://vexo.example/tickets/1" />);
  expect(screen.getByRole('img', { name: 'QR code' })).toBeTruthy();
});
