import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { useDropdownAnimation } from './useDropdownAnimation';

type Props = PropsWithChildren<{ dropdown: ReturnType<typeof useDropdownAnimation>; style?: StyleProp<ViewStyle> }>;

/** What folds away under a header. It stays mounted, and lies outside the flow so that its whole height is measured. */
export function DropdownContent({ dropdown, style, children }: Props) {
  const { isExtended, dropdownAnimatedStyle, dropdownOnLayout } = dropdown;
  return (
    <Animated.View
      aria-hidden={!isExtended}
      // In a browser the keyboard would otherwise go through the closed section.
      {...{ inert: !isExtended }}
      style={[styles.clip, dropdownAnimatedStyle]}
    >
      <View style={[styles.whole, style]} onLayout={({ nativeEvent }) => dropdownOnLayout(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  whole: { position: 'absolute', top: 0, left: 0, right: 0 },
});
