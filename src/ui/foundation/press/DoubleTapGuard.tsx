import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepFocus } from '../forms/keepFocus';
import { DOUBLE_TAP_MS } from './countsAsPress';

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

  return isGuarding ? <PressCover /> : null;
}

/** A `DoubleTapGuard` for what changes its meaning late or by itself, as a list whose rows move up. */
export function ChangeGuard({ meaning }: { meaning: string | boolean }) {
  const [last, setLast] = useState({ meaning, changes: 0 });
  if (last.meaning !== meaning) setLast({ meaning, changes: last.changes + 1 });
  return last.changes > 0 && <DoubleTapGuard key={last.changes} />;
}

/** Takes all touches over its parent, and leaves the keyboard to the field that has it. */
export const PressCover = ({ zIndex = 100 }) => (
  <View {...keepFocus} collapsable={false} style={[styles.cover, { zIndex }]} />
);

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' } });
