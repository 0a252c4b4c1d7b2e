import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const MAX_SIDE = 2048;

/** The address of a copy that is smaller to send, and still sharp on every screen. Fails for a file that is no picture. */
export async function shrinkPicture(uri: string) {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  const scale = Math.min(1, MAX_SIDE / Math.max(width, height));
  const smaller = await ImageManipulator.manipulate(uri)
    .resize({ width: Math.round(width * scale) })
    .renderAsync();
  return (await smaller.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 })).uri;
}
