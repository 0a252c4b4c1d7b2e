import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { TopFade } from './TopFade';

interface Props {
  /** The height of the room at the end, which the purchase row covers. */
  contentHeight: number;
  fadesIn: boolean;
}

export function EventPageScrollView({ contentHeight, fadesIn, children }: PropsWithChildren<Props>) {
  const scrollY = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // In a browser a page that another one covers has no height, and says that it stands at its top.
    if (layoutMeasurement.height) scrollY.set(contentOffset.y);
  });
  return (
    <>
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        onScroll={follow}
        style={{ flex: 1 }}
      >
        <Animated.View entering={fadesIn ? FadeIn : undefined}>
          {children}
          <View style={{ height: contentHeight }} />
        </Animated.View>
      </Animated.ScrollView>
      <TopFade scrollY={scrollY} />
    </>
  );
}
