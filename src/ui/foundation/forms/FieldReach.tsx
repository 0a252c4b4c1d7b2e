import type { RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Pressable } from '../press/Pressable';
import { TOUCH_SIZE } from '../tokens/measures';
import { keepFocus } from './keepFocus';

/**
 * A press on the box around a text field focuses the field, over a finger's height at least: only iOS knows a field's
 * `hitSlop`. It stands first in the box, so that all else lies above it and a press can still place the field's caret.
 */
export const FieldReach = ({ field }: { field: RefObject<TextInput | null> }) => (
  <View aria-hidden style={styles.box}>
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={styles.reach}
      {...keepFocus}
    />
  </View>
);

const styles = StyleSheet.create({
  // With `box-none` a browser would let the reach take presses again, even inside a folded bar that takes none.
  box: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  reach: { height: '100%', minHeight: TOUCH_SIZE, cursor: 'auto' },
});
