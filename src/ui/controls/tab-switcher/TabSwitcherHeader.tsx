import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { AnimatedParagraph } from '@/ui/foundation/text/AnimatedParagraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize } from '@/ui/foundation/tokens/measures';
import type { TabSwitcherState } from './useAnimatedTabSwitcher';

type Props = Pick<TabSwitcherState, 'tabs' | 'scrollX' | 'pagerRef'> & { width?: number };

/** Names the pages of a tab switcher. The highlight follows the finger. */
export function TabSwitcherHeader({ tabs, scrollX, pagerRef, width }: Props) {
  const trackWidth = width || 200;
  const step = Math.round(trackWidth / tabs.length);
  const highlight = useAnimatedStyle(() => ({ transform: [{ translateX: scrollX.get() * step }] }));
  const shownPage = useShownPage(scrollX);

  return (
    <View role="tablist" style={[styles.track, { width: trackWidth }]}>
      <Animated.View style={[styles.highlight, { width: `${Math.round(100 / tabs.length)}%` }, highlight]} />
      {tabs.map(({ key, header }, index) => (
        <AnimatedTabSwitcherHeaderItem
          key={key}
          header={header}
          index={index}
          scrollX={scrollX}
          isShown={index === shownPage}
          onPress={() => {
            haptic('light');
            pagerRef.current?.setPage(index);
          }}
        />
      ))}
    </View>
  );
}

/** For screen readers, which don't see where the highlight is. */
function useShownPage(scrollX: SharedValue<number>) {
  const [page, setPage] = useState(-1);
  useAnimatedReaction(
    () => Math.round(scrollX.get()),
    (shown, before) => {
      if (shown !== before) scheduleOnRN(setPage, shown);
    },
  );
  return page;
}

interface ItemProps {
  header: string;
  index: number;
  scrollX: SharedValue<number>;
  isShown?: boolean;
  onPress: () => void;
}

export function AnimatedTabSwitcherHeaderItem({ header, index, scrollX, isShown, onPress }: ItemProps) {
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(scrollX.get(), [index - 1, index, index + 1], [Colors.grey, Colors.white, Colors.grey]),
  }));
  return (
    <Pressable role="tab" aria-selected={isShown} onPress={onPress} style={styles.item}>
      <AnimatedParagraph
        variants={['center', 'semibold', 'xs']}
        numberOfLines={1}
        allowFontScaling={false}
        style={color}
      >
        {header}
      </AnimatedParagraph>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    height: normalize(32),
    borderRadius: 8,
    backgroundColor: Colors.systemGray7,
  },
  highlight: {
    position: 'absolute',
    height: '100%',
    borderRadius: normalize(7),
    backgroundColor: Colors.systemGray2,
  },
  item: { flex: 1, height: '100%', justifyContent: 'center' },
});
