import {
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { AccessibilityInfo, StyleSheet, View, type ViewProps } from 'react-native';
import { createStore } from '@/domain/store';
import { leaveTopmost } from './leaveGesture';

/** A screen reader passes over what is out of sight, so it waits until a view has slid in. */
const ARRIVED_MS = 500;

/** The page and the open overlays, the topmost last. No phone keeps its screen reader in the topmost by itself. */
const PAGE = Symbol();
const layers = createStore([PAGE]);

const useIsCovered = (layer: symbol) =>
  useSyncExternalStore(layers.subscribe, () => layers.get().includes(layer) && layers.get().at(-1) !== layer);

/** Takes the screen reader to a view that has just appeared. */
export function useReaderEntry(): Ref<View> {
  const ref = useRef<View>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
    }, ARRIVED_MS);
    return () => clearTimeout(timer);
  }, []);
  return ref;
}

/** For the outermost view of an open overlay: takes the screen reader in, and hides from it what lies below. */
export function useReaderLayer(): ViewProps & { ref?: Ref<View> } {
  const ref = useReaderEntry();
  const [own] = useState(() => Symbol());
  useEffect(() => {
    layers.set([...layers.get(), own]);
    return () => layers.set(layers.get().filter((layer) => layer !== own));
  }, [own]);
  return { ref, 'aria-hidden': useIsCovered(own), onAccessibilityEscape: leaveTopmost };
}

/** The screens, which lie below every overlay. */
export const PageLayer = ({ children }: PropsWithChildren): ReactNode => (
  <View aria-hidden={useIsCovered(PAGE)} collapsable={false} style={styles.page}>
    {children}
  </View>
);

/** A phone's navigator covers its pages by itself. */
export const InertWhenCovered = (): ReactNode => null;

const styles = StyleSheet.create({ page: { flex: 1 } });
