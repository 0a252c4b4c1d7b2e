import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Pressable } from '../press/Pressable';
import { Colors } from '../tokens/colors';
import { TOUCH_SIZE } from '../tokens/measures';
import { keepFocus } from './keepFocus';

const GLYPH = 20;

/** What a text must leave free for the button. */
export const FIELD_BUTTON_SPACE = GLYPH + 20;

/** A round button over the end of a text field, which keeps the focus. */
export const FieldButton = ({ label, as: Glyph, onPress }: { label: string; as: LucideIcon; onPress: () => void }) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.place}>
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.target} {...keepFocus}>
      <Glyph size={GLYPH} color={Colors.black} fill={Colors.grey} />
    </Pressable>
  </Animated.View>
);

const styles = StyleSheet.create({
  // The glyph stands 10 from the edge; what can be touched around it is larger.
  place: { position: 'absolute', top: 0, bottom: 0, right: 10 - (TOUCH_SIZE - GLYPH) / 2, justifyContent: 'center' },
  target: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
