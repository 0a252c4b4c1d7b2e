import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

interface Props {
  /** Of the room at the end, which the purchase row covers. */
  contentHeight: number;
  fadesIn: boolean;
}

export const EventPageScrollView = ({ contentHeight, fadesIn, children }: PropsWithChildren<Props>) => (
  <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false} style={{ flex: 1 }}>
    <Animated.View entering={fadesIn ? FadeIn : undefined}>
      {children}
      <View style={{ height: contentHeight }} />
    </Animated.View>
  </ScrollView>
);
