import { File } from 'expo-file-system';

/** A file on this device, ready to be sent. */
export async function openFile(uri: string): Promise<Blob> {
  const file = new File(uri);
  if (!file.exists) throw new Error('The file is gone');
  return file;
}
