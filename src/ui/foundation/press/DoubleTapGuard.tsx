import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the two halves of a double tap lie apart, shorter than it takes to read a new screen. */
const DOUBLE_TAP_MS = 400;

/**
 * Lies over its parent for a moment after it has appeared, so that the second half of a double tap doesn't press
 * the next step's button. Where steps share their parent, give it the step as `key`.
 */
export function DoubleTapGuard() {
  const [isGuarding, setGuarding] = useState(true);

  useEffect(() => {
    const timer = setTimeout(setGuarding, DOUBLE_TAP_MS, false);
    return () => clearTimeout(timer);
  }, []);

  return isGuarding ? <View collapsable={false} style={styles.cover} /> : null;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 100, pointerEvents: 'auto' } });
