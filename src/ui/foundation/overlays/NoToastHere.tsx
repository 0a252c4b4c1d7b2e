import { NavigationContext } from 'expo-router/react-navigation';
import { useContext, useEffect, useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { measureFrame } from '@/platform/input/touches';

type Measure = () => Promise<LayoutRectangle | undefined>;

const places = new Set<Measure>();
const listeners = new Set<() => void>();

/** Calls back when another place has come that toasts must keep off. */
export function onNewPlace(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const frameOf = (view: View) => new Promise<LayoutRectangle>((resolve) => measureFrame(view, resolve));

/** Where toasts may not lie now. */
export async function framesWithoutToast() {
  const frames = await Promise.all([...places].map((measure) => measure()));
  return frames.filter((frame) => frame !== undefined);
}

/** Keeps toasts off its parent, which people may want to press next. It lies over it, but takes no touches. */
export function NoToastHere() {
  const ref = useRef<View>(null);
  // The content of a sheet may have no screen.
  const screen = useContext(NavigationContext);

  useEffect(() => {
    const measure: Measure = async () =>
      ref.current && (screen?.isFocused() ?? true) ? frameOf(ref.current) : undefined;
    places.add(measure);
    for (const listener of listeners) listener();
    return () => void places.delete(measure);
  }, [screen]);

  return <View ref={ref} collapsable={false} style={styles.cover} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
