import { encode } from 'blurhash';
import { blurHashPicture } from './blurHashPicture.web';

test('a hash that is red above and blue below becomes such a bitmap', () => {
  const hash = encode(new Uint8ClampedArray([255, 0, 0, 255, 0, 0, 0, 255, 0, 0, 255, 255]), 1, 3, 1, 2);
  const file = Buffer.from(blurHashPicture(hash).split(',')[1], 'base64');
  expect([file.toString('ascii', 0, 2), file.readUInt32LE(2)]).toEqual(['BM', file.length]);

  // A bitmap begins with its lowest row, and a dot with its blue.
  const [, , redBelow] = file.subarray(file.readUInt32LE(10));
  const [, , redAbove] = file.subarray(-3);
  expect(redAbove).toBeGreaterThan(redBelow + 100);
});
