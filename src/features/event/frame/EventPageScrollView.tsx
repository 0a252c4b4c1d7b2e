import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

interface Props {
  /** Of the room at the end, which the purchase row covers. */
  contentHeight: number;
  fadesIn: boolean;
}

export const EventPageScrollView = ({ contentHeight, fadesIn, children }: PropsWithChildren<Props>) => (
  <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false} style={styles.scroller}>
    <Animated.View entering={fadesIn ? FadeIn : undefined} style={styles.page}>
      {children}
      <View style={{ height: contentHeight }} />
    </Animated.View>
  </ScrollView>
);

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  // A flyer as wide as a desktop's window would hide everything else.
  page: { width: '100%', maxWidth: 560, alignSelf: 'center' },
});
