import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';

const stored = () => new File(Paths.document, 'tabBarProfilePicture');

const remove = (file: File) => {
  if (file.exists) file.delete();
};

/** The signed-in account's picture, kept on the device so that it shows at start without a network. */
export const storedPicture = {
  uri: (): string | null => stored().uri,
  async store(url: string) {
    // Several parts of a screen ask in the same moment, and a download onto a file that exists fails.
    const fresh = await File.downloadFileAsync(url, new File(Paths.cache, `picture-${randomUUID()}`));
    return {
      keep: () => fresh.moveSync(stored(), { overwrite: true }),
      drop: () => remove(fresh),
    };
  },
  forget() {
    try {
      remove(stored());
    } catch {} // the next picture overwrites it
  },
};
