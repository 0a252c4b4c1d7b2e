import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventGroup } from '@/features/event-look/EventGroup';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** The shape of an event's page, for those who wait longer than a moment. */
export function EventPageSkeleton({ flyerAspectRatio }: { flyerAspectRatio: number }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <VexoPageHeader float leftAction="back" />
      <Animated.View
        entering={FadeIn.delay(400)}
        aria-label="Loading"
        style={[styles.page, { paddingTop: top + Spacing['4XL'] + Spacing.XL }]}
      >
        <View style={{ aspectRatio: flyerAspectRatio }}>
          <LegacySkeleton borderRadius={BorderRadius.M} />
        </View>
        <EventGroup.Skeleton />
        <HeaderSkeleton variant="h2" width={260} />
        <HeaderSkeleton variant="h5" />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: GlobalColors.background },
  page: { paddingHorizontal: Spacing.XL, gap: Spacing.XL },
});
