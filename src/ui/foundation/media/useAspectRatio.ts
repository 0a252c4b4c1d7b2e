import { useImage } from 'expo-image';
import { getImageDimensionsFromURI } from './getImageDimensionsFromURI';
import { processVexoImageProps } from './VexoImage';

/** Width by height of a remote picture: from its file name, else from the copy that a card shows, until then 1. */
export function useAspectRatio({ img }: { img: string }) {
  const { source } = processVexoImageProps({ source: { uri: img } });
  const picture = useImage(source, { onError: () => {} }, [img]);
  const named = getImageDimensionsFromURI(img)?.aspectRatio;
  const loaded = picture && picture.width / picture.height;
  return { aspectRatio: [named, loaded].find(isRatio) ?? 1 };
}

const isRatio = (ratio?: number | null): ratio is number => Number.isFinite(ratio) && Number(ratio) > 0;
