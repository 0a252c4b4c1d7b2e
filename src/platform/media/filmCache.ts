import { setVideoCacheSizeAsync } from 'expo-video';
import { Platform } from 'react-native';

const MAX_BYTES = 100 * 1024 * 1024;

/** Android would keep 1 GB of films. expo-video takes another limit only while there is no film yet. */
export function limitFilmCache() {
  if (Platform.OS === 'android') setVideoCacheSizeAsync(MAX_BYTES).catch(() => {});
}
