import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedPagerView } from './AnimatedPagerView';
import { TabSwitcherHeader } from './TabSwitcherHeader';
import type { TabSwitcherState } from './useAnimatedTabSwitcher';

type Props = Omit<TabSwitcherState, 'scrollX'> & {
  /** The style of every page. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Lists side by side, to be swiped. Its `Header` names them, usually as the title of the screen. */
export const AnimatedTabSwitcher = ({
  tabs,
  initialTabIndex,
  pagerRef,
  onPagerScrollHandler,
  onPagerPageSelectedHandler,
  containerStyle,
}: Props) => (
  <AnimatedPagerView
    ref={pagerRef}
    style={styles.fill}
    initialPage={initialTabIndex}
    onPageScroll={onPagerScrollHandler}
    onPageSelected={onPagerPageSelectedHandler}
  >
    {tabs.map(({ key, TabComponent }) => (
      <View key={key} style={[styles.fill, containerStyle]}>
        <TabComponent />
      </View>
    ))}
  </AnimatedPagerView>
);

AnimatedTabSwitcher.Header = TabSwitcherHeader;

const styles = StyleSheet.create({ fill: { flex: 1 } });
