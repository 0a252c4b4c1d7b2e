import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PickedPicture } from './squarePicture';

const MAX_SIDE = 1080;

/** A browser's picker neither crops nor compresses. Fails for a file that is no picture. */
export async function squarePicture({ uri, width, height }: PickedPicture) {
  const side = Math.min(width, height);
  if (!side) throw new Error('The picture could not be read.');
  const square = await ImageManipulator.manipulate(uri)
    .crop({
      originX: Math.floor((width - side) / 2),
      originY: Math.floor((height - side) / 2),
      width: side,
      height: side,
    })
    .resize({ width: Math.min(side, MAX_SIDE) })
    .renderAsync();
  return (await square.saveAsync({ format: SaveFormat.JPEG, compress: 0.7 })).uri;
}
