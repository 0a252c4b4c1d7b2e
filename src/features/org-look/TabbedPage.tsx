import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Page } from '@/shell/page/Page';
import { AnimatedTabSwitcher } from '@/ui/controls/tab-switcher/AnimatedTabSwitcher';
import { useAnimatedTabSwitcher } from '@/ui/controls/tab-switcher/useAnimatedTabSwitcher';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

/** Lists side by side, under a header that names them. */
export function TabbedPage(options: Parameters<typeof useAnimatedTabSwitcher>[0]) {
  const switcher = useAnimatedTabSwitcher(options);
  return (
    <Page headerTransparent headerTitle={<AnimatedTabSwitcher.Header {...switcher} />}>
      <AnimatedTabSwitcher {...switcher} />
      <Shade />
    </Page>
  );
}

const shade = [
  GlobalColors.background,
  toRGBA(GlobalColors.background, 0.9),
  toRGBA(GlobalColors.background, 0),
] as const;

/** Keeps the header readable while rows and flyers pass under it. */
function Shade() {
  const { headerPaddingTop: height } = usePageWrapperContext();
  return <LinearGradient colors={shade} locations={[0, 0.75, 1]} style={[styles.shade, { height }]} />;
}

const styles = StyleSheet.create({ shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' } });
