import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { EVENT_PAGE_MAX_WIDTH } from '@/ui/foundation/tokens/eventLook';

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
  page: { width: '100%', maxWidth: EVENT_PAGE_MAX_WIDTH, alignSelf: 'center' },
});
