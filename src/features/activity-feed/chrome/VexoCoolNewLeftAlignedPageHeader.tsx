import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Text } from '@/ui/foundation/text/Text';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { cn } from '@/ui/foundation/tokens/cn';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { FeedLook } from '@/ui/foundation/tokens/feedLook';

const ROW_HEIGHT = 28;
const SPACE_BELOW = 20;
/** Where there is no status bar the title would touch the screen's edge. */
const MIN_TOP = 16;

export function useHeaderMeasures() {
  const inset = Math.max(useSafeAreaInsets().top, MIN_TOP);
  const top = inset + (usePlatform().isAndroid ? 4 : 0);
  return { inset, top, height: top + ROW_HEIGHT + SPACE_BELOW };
}

type Props = { lightMode: boolean; LeftComponent: ReactNode; CenterComponent: ReactNode };

/** A band that floats over the top of a page. */
export function VexoCoolNewLeftAlignedPageHeader({ lightMode, LeftComponent, CenterComponent }: Props) {
  const { top, height } = useHeaderMeasures();
  return (
    <View className="absolute inset-x-0 top-0 z-[999]" style={{ height }}>
      <BackgroundContainer lightMode={lightMode} />
      <View className="flex-row items-center px-4" style={{ marginTop: top, height: ROW_HEIGHT }}>
        {LeftComponent}
        <View className="flex-1">{CenterComponent}</View>
      </View>
    </View>
  );
}

const FADE = [FeedLook.dark.background, toRGBA(FeedLook.dark.background, 0.5)] as const;

/** Android doesn't blur well: there the band is opaque. */
function BackgroundContainer({ lightMode }: { lightMode: boolean }) {
  if (usePlatform().isAndroid) {
    return <View className={cn('absolute inset-0', ActivityFeedColors.getBackgroundColorClassName(lightMode))} />;
  }
  return lightMode ? (
    <VexoCoolNewLeftAlignedPageLightContainer />
  ) : (
    <VexoCoolNewLeftAlignedPageHeaderDarkBlurContainer />
  );
}

const VexoCoolNewLeftAlignedPageLightContainer = () => (
  <VEXOBlurView tint="light" intensity={20} style={StyleSheet.absoluteFill}>
    <View className="flex-1 bg-white/10" />
  </VEXOBlurView>
);

const VexoCoolNewLeftAlignedPageHeaderDarkBlurContainer = () => (
  <VEXOBlurView tint="dark" intensity={20} style={StyleSheet.absoluteFill}>
    <LinearGradient colors={FADE} style={StyleSheet.absoluteFill} />
  </VEXOBlurView>
);

export const VexoCoolNewLeftAlignedPageHeaderTitle = ({ title, className }: { title: string; className?: string }) => (
  <Text role="heading" numberOfLines={1} className={cn('font-sans-medium text-lg', className)}>
    {title}
  </Text>
);
