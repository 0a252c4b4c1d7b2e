import { ChevronLeft } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { Icon } from '@/ui/foundation/icons/Icon';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { cn } from '@/ui/foundation/tokens/cn';
import { LoadingBar } from './LoadingBar';
import {
  OpaqueDarkContainer,
  OpaqueLightContainer,
  VexoCoolNewLeftAlignedPageHeader,
  VexoCoolNewLeftAlignedPageHeaderTitle,
  VexoCoolNewLeftAlignedPageLightContainer,
} from './VexoCoolNewLeftAlignedPageHeader';

export type FrameProps = { lightMode: boolean; onBackPress: () => void };
type HeaderProps = FrameProps & { title?: string; isLoading?: boolean };

/** What every screen of the feed stands in: its background, and the header that floats over it. */
export const ActivityFeedFrame = ({ children, ...header }: PropsWithChildren<HeaderProps>) => (
  <View className={cn('flex-1', ActivityFeedColors.getBackgroundColorClassName(header.lightMode))}>
    <ActivityFeedHeader {...header} />
    {children}
  </View>
);

// Android doesn't blur well, so its bands are opaque.
const ANDROID_BANDS = { light: OpaqueLightContainer, dark: OpaqueDarkContainer };
const BLURRED_BANDS = { light: VexoCoolNewLeftAlignedPageLightContainer, dark: undefined };

function ActivityFeedHeader({ lightMode, onBackPress, title = 'Event Activity', isLoading = false }: HeaderProps) {
  const textClassName = ActivityFeedColors.getTextColorClassName(lightMode);
  const bands = usePlatform().isAndroid ? ANDROID_BANDS : BLURRED_BANDS;
  return (
    <>
      <VexoCoolNewLeftAlignedPageHeader
        float
        BackgroundContainer={lightMode ? bands.light : bands.dark}
        LeftComponent={
          <PressableScaled
            aria-label="Back"
            withHaptic
            scaleTo={0.9}
            onPress={onBackPress}
            className="-ml-3 p-3 pr-4.5"
          >
            <Icon as={ChevronLeft} size={20} strokeWidth={2} className={textClassName} />
          </PressableScaled>
        }
        CenterComponent={<VexoCoolNewLeftAlignedPageHeaderTitle title={title} className={textClassName} />}
      />
      <LoadingBar isLoading={isLoading} lightMode={lightMode} />
    </>
  );
}
