import { File, Paths } from 'expo-file-system';

const stored = () => new File(Paths.document, 'tabBarProfilePicture');

const remove = (file: File) => {
  if (file.exists) file.delete();
};

/** The signed-in account's picture, kept on the device so that it shows at start without a network. */
export const storedPicture = {
  uri: (): string | null => stored().uri,
  async store(url: string) {
    const fresh = await File.downloadFileAsync(url, new File(Paths.cache, `picture-${Date.now()}`));
    return {
      keep() {
        remove(stored());
        fresh.move(stored());
      },
      drop: () => remove(fresh),
    };
  },
  forget: () => remove(stored()),
};
