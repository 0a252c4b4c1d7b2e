import { useNavigationState, useRoute } from 'expo-router/react-navigation';
import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

// The browser's readers go by `aria-modal`, and `FocusScope` moves them.
export const useReaderEntry = () => null;
export const useReaderLayer = () => ({});

export const PageLayer = ({ children }: PropsWithChildren) => children;

const MARKER = 'cover-marker';

/**
 * Stands in each tab, and in each page of a stack. React Navigation only hides a covered one from readers; this keeps the
 * keys from it, too, and gives them back the place to which they had come.
 */
export function InertWhenCovered() {
  const marker = useRef<View>(null);
  const { key } = useRoute();
  const isCovered = useNavigationState(({ routes, index }) => routes[index].key !== key);
  useLayoutEffect(() => {
    const here = marker.current as unknown as HTMLElement;
    const page = isCovered && here.closest<HTMLElement>('[aria-hidden=true]');
    // A page takes itself for covered while it is being made, and may then find the hidden tab around it.
    if (!page || page.querySelector(`[data-testid=${MARKER}]`) !== here) return;
    const focused = page.querySelector<HTMLElement>(':focus-visible');
    page.inert = true;
    return () => {
      page.inert = false;
      setTimeout(() => document.activeElement === document.body && focused?.focus({ preventScroll: true }));
    };
  }, [isCovered]);
  return <View ref={marker} testID={MARKER} style={styles.marker} />;
}

const styles = StyleSheet.create({ marker: { position: 'absolute' } });
