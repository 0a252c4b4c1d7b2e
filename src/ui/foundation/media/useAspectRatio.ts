import { useImage } from 'expo-image';
import { getImageDimensionsFromURI } from './getImageDimensionsFromURI';

/** Width by height of a remote picture: from its file name, else from the loaded picture, until then 1. */
export function useAspectRatio({ img }: { img: string }) {
  const picture = useImage({ uri: img, cacheKey: img.split('?')[0] }, { onError: () => {} }, [img]);
  const named = getImageDimensionsFromURI(img)?.aspectRatio;
  const loaded = picture && picture.width / picture.height;
  return { aspectRatio: [named, loaded].find(isRatio) ?? 1 };
}

const isRatio = (ratio?: number | null): ratio is number => Number.isFinite(ratio) && Number(ratio) > 0;
