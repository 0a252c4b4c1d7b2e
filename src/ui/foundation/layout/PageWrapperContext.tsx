import { createContext, type PropsWithChildren, useContext } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { Colors } from '../tokens/colors';

type PageWrapper = {
  /** Follows the content's offset on pages with a header image. */
  scrollY: SharedValue<number>;
  hasImage: boolean;
  AnimatedListOnScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  ScrollEventThrottle: number;
  RefreshColor: string;
  /** What a floating header covers at the top of the content. */
  headerPaddingTop: number;
};

const PageWrapperContext = createContext<PageWrapper | null>(null);

type ProviderProps = PropsWithChildren<{ hasImage?: boolean; headerPaddingTop?: number }>;

export function PageWrapperContextProvider({ hasImage = false, headerPaddingTop = 0, children }: ProviderProps) {
  const scrollY = useSharedValue(0);
  const page: PageWrapper = {
    scrollY,
    hasImage,
    // The recycling list calls its scroll handler itself, which Reanimated's handlers don't allow.
    AnimatedListOnScroll: hasImage ? (event) => scrollY.set(event.nativeEvent.contentOffset.y) : undefined,
    ScrollEventThrottle: hasImage ? 16 : 0,
    RefreshColor: Colors.white,
    headerPaddingTop,
  };
  return <PageWrapperContext value={page}>{children}</PageWrapperContext>;
}

export function usePageWrapperContext() {
  const page = useContext(PageWrapperContext);
  if (!page) throw new Error('PageWrapperContext must be used within PageWrapperContextProvider');
  return page;
}
