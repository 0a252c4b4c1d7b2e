import { useIsFocused } from 'expo-router';
import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

// The browser's readers go by `aria-modal`, and `FocusScope` moves them.
export const useReaderEntry = () => null;
export const useReaderLayer = () => ({});

export const PageLayer = ({ children }: PropsWithChildren) => children;

/**
 * Stands in each page of a stack. React Navigation only hides a covered page from readers; this keeps the keys from it, too,
 * and gives them back the place to which they had come.
 */
export function InertWhenCovered() {
  const marker = useRef<View>(null);
  const isCovered = !useIsFocused();
  useLayoutEffect(() => {
    const here = marker.current as unknown as HTMLElement;
    const page = isCovered && here.closest<HTMLElement>('[aria-hidden=true]');
    if (!page) return;
    const focused = page.querySelector<HTMLElement>(':focus-visible');
    page.inert = true;
    return () => {
      page.inert = false;
      setTimeout(() => document.activeElement === document.body && focused?.focus({ preventScroll: true }));
    };
  }, [isCovered]);
  return <View ref={marker} style={styles.marker} />;
}

const styles = StyleSheet.create({ marker: { position: 'absolute' } });
