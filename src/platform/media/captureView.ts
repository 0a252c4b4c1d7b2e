import { File, Paths } from 'expo-file-system';
import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A picture of what a view shows, as the address of a file on this device. */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const uri = await captureRef(view, { format: 'jpg', quality: 1 });
  if (Platform.OS !== 'android') return uri;
  // react-native-view-shot writes to the external cache when that has more room, and nothing can be shared from there.
  const picture = new File(uri);
  await picture.move(new File(Paths.cache, `shared-${picture.name}`));
  return picture.uri;
}
