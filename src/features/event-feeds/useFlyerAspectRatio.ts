import type { ImageLoadEventData } from 'expo-image';
import { useRef } from 'react';

/** The flyer's shape, for the event's page. It is 1 until this very flyer has loaded, also in a recycled row. */
export function useFlyerAspectRatio(flyer: string) {
  const measured = useRef({ flyer, ratio: 1 });
  return {
    onLoad({ source: { width, height } }: Pick<ImageLoadEventData, 'source'>) {
      if (width && height) measured.current = { flyer, ratio: width / height };
    },
    getAspectRatio: () => (measured.current.flyer === flyer ? measured.current.ratio : 1),
  };
}
