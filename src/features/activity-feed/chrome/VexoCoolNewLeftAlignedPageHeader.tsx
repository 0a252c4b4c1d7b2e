import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { FeedLook } from '@/ui/foundation/tokens/feedLook';

const ROW_HEIGHT = 28;
const SPACE_BELOW = 20;
/** The title would touch the screen's edge where there is no status bar. */
const MIN_TOP = 16;

export function useHeaderMeasures() {
  const inset = Math.max(useSafeAreaInsets().top, MIN_TOP);
  const top = inset + (usePlatform().isAndroid ? 4 : 0);
  return { inset, top, height: top + ROW_HEIGHT + SPACE_BELOW };
}

type Slots = { LeftComponent?: ReactNode; CenterComponent?: ReactNode; RightComponent?: ReactNode };

interface Props extends Slots {
  /** Lies over the top of the page. */
  float?: boolean;
  className?: string;
  onHeightSet?: (height: number) => void;
  BackgroundContainer?: ComponentType;
  /** Drawn in place of the slots. Children keep clear of the status bar, as the slots do. */
  children?: ReactNode;
}

/** A band along the top of a page. */
export function VexoCoolNewLeftAlignedPageHeader({
  float = false,
  className,
  onHeightSet,
  BackgroundContainer = VexoCoolNewLeftAlignedPageHeaderDarkBlurContainer,
  children,
  ...slots
}: Props) {
  const { top, height } = useHeaderMeasures();
  return (
    <View
      className={cn(float && 'absolute inset-x-0 top-0 z-[999]', className)}
      style={{ height }}
      onLayout={onHeightSet && (({ nativeEvent }) => onHeightSet(nativeEvent.layout.height))}
    >
      <BackgroundContainer />
      {children ?? <NewLeftAlignedPageHeaderChildren {...slots} marginTop={top} />}
    </View>
  );
}

const NewLeftAlignedPageHeaderChildren = ({ marginTop, ...slots }: Slots & { marginTop: number }) => (
  <View className="flex-row items-center px-4" style={{ marginTop, height: ROW_HEIGHT }}>
    {slots.LeftComponent}
    <View className="flex-1">{slots.CenterComponent}</View>
    {slots.RightComponent}
  </View>
);

const FADE = [FeedLook.dark.background, toRGBA(FeedLook.dark.background, 0.5)] as const;

function VexoCoolNewLeftAlignedPageHeaderDarkBlurContainer() {
  return (
    <VEXOBlurView tint="dark" intensity={20} style={StyleSheet.absoluteFill}>
      <LinearGradient colors={FADE} style={StyleSheet.absoluteFill} />
    </VEXOBlurView>
  );
}

export const VexoCoolNewLeftAlignedPageLightContainer = () => (
  <VEXOBlurView tint="light" intensity={20} style={StyleSheet.absoluteFill}>
    <View className="flex-1 bg-white/10" />
  </VEXOBlurView>
);

const OpaqueContainer = ({ lightMode }: { lightMode: boolean }) => (
  <View className={cn('absolute inset-0', ActivityFeedColors.getBackgroundColorClassName(lightMode))} />
);

export const OpaqueLightContainer = () => <OpaqueContainer lightMode />;
export const OpaqueDarkContainer = () => <OpaqueContainer lightMode={false} />;

export const VexoCoolNewLeftAlignedPageHeaderTitle = ({ title, className }: { title: string; className?: string }) => (
  <Text role="heading" numberOfLines={1} className={cn('font-sans-medium text-lg', className)}>
    {title}
  </Text>
);
