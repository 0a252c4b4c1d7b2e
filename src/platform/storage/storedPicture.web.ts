/** A browser keeps the picture in its own cache. */
export const storedPicture = {
  uri: (): string | null => null,
  async store(_url: string) {
    return { keep() {}, drop() {} };
  },
  forget() {},
};
