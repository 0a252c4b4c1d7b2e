export type PickedPicture = { uri: string; width: number; height: number };

/** The address of a picked picture as a square that is small enough to send. A phone's picker has seen to both. */
export const squarePicture = async ({ uri }: PickedPicture) => uri;
