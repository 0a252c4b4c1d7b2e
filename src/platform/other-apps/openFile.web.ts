export const openFile = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();
