import { View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { NextEventsStrip } from './NextEventsStrip';

export function NextEventsSkeleton() {
  const { palette } = useEventPageContext();
  const bar = (height: number, width: number, borderRadius: number) => (
    <LegacySkeleton {...{ height, width, borderRadius }} lightMode={palette.lightMode} />
  );

  return (
    <Animated.View exiting={FadeOut.duration(300)} className="gap-3" role="progressbar" aria-label="Loading more dates">
      <View className="flex-row items-center justify-between">
        {bar(24, 100, 6)}
        {bar(32, 80, 8)}
      </View>
      <NextEventsStrip>
        <Skeletons count={3}>
          <View
            className="size-64 justify-between rounded-2xl p-4"
            style={{ backgroundColor: palette.backgroundLighter }}
          >
            <View className="gap-2">
              {bar(32, 180, 6)}
              {bar(16, 120, 4)}
            </View>
            <View className="gap-2">
              {bar(20, 160, 4)}
              {bar(28, 90, 8)}
            </View>
          </View>
        </Skeletons>
      </NextEventsStrip>
    </Animated.View>
  );
}
