import { CalendarDays } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPublicSeries } from '@/domain/events/series';
import { FeatureFlag } from '@/domain/featureFlags';
import type { EventSummary } from '@/features/event-feeds/EventSummary';
import { ExploreEventCardFollowing } from '@/features/event-look/ExploreEventCardFollowing';
import { useNavigateToMultiSessionEventPage } from '@/shell/navigation/go/event';
import { BehindGate } from '@/ui/controls/FeatureFlagGate';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';
import { useExploreEventCardDimensions } from '../useExploreCard';
import { ExploreEventCardAvatars } from './ExploreEventCardAvatars';
import { fitFlyer } from './flyerLayout';

interface Props {
  event: EventSummary;
  inViewport: boolean;
  aspectRatio: number;
  setFlyerAspectRatio: (aspectRatio: number) => void;
  onPressExploreCardFlyer: () => void;
  onPressExploreCardFollowing: () => void;
  onLongPress: () => void;
}

export function ExploreEventCardFlyer({ event, inViewport, aspectRatio, setFlyerAspectRatio, ...presses }: Props) {
  const navigateToSeries = useNavigateToMultiSessionEventPage();
  const side = useExploreEventCardDimensions().width * 0.9;
  const { size, onLayout } = useComponentSize();
  const rootSize = size?.height ? size : { width: side, height: side };
  const imageSize = fitFlyer(rootSize, aspectRatio);
  const series = event.multiSessionEvent;

  return (
    <View onLayout={onLayout} style={styles.area}>
      <View style={[styles.frame, imageSize]}>
        <PressableScaled
          aria-label={`Flyer of ${event.name}`}
          accessibilityActions={[{ name: 'longpress', label: 'Send Event Feedback' }]}
          onAccessibilityAction={presses.onLongPress}
          onPress={presses.onPressExploreCardFlyer}
          onLongPress={presses.onLongPress}
        >
          <VexoImage
            source={{ uri: event.flyer }}
            placeholder={event.flyerBlurHash}
            placeholderContentFit="cover"
            recyclingKey={event.flyer}
            priority="high"
            contentFit="fill"
            onLoad={({ source }) => source.height > 0 && setFlyerAspectRatio(source.width / source.height)}
            style={[styles.picture, imageSize]}
          />
        </PressableScaled>
        <View pointerEvents="box-none" style={styles.corner}>
          {isPublicSeries(series) && (
            <MultiSessionEventsPublicFeatureFlag>
              <PressableScaled
                withHaptic
                onPress={() => navigateToSeries({ url: series.url })}
                animatedViewProps={{ style: styles.pill }}
              >
                <CalendarDays size={10} color={Colors.black} />
                <Paragraph variants={['xs', 'semibold', 'black']}>More Dates</Paragraph>
              </PressableScaled>
            </MultiSessionEventsPublicFeatureFlag>
          )}
          <ExploreEventCardFollowing
            followedAccountsAttending={event.followedAccountsAttending}
            onPressFollowedAccountsAttending={presses.onPressExploreCardFollowing}
          />
        </View>
      </View>
      <ExploreEventCardAvatars
        enabled={inViewport}
        eventId={event.id}
        accentColor={event.accentColor}
        rootSize={rootSize}
        imageSize={imageSize}
      />
    </View>
  );
}

ExploreEventCardFlyer.Skeleton = function ExploreEventCardFlyerSkeleton() {
  return (
    <View style={styles.area}>
      <View style={styles.square}>
        <LegacySkeleton borderRadius={BorderRadius.L} />
      </View>
    </View>
  );
};

function MultiSessionEventsPublicFeatureFlag({ children }: PropsWithChildren) {
  return <BehindGate gate={FeatureFlag.MULTISESSIONEVENTS_PUBLIC}>{children}</BehindGate>;
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1, flexBasis: normalize(300), alignItems: 'center', justifyContent: 'center' },
  frame: { ...Shadows.dark, elevation: 0, position: 'absolute', borderRadius: BorderRadius.L },
  // The picture takes no touches: a held finger would open the browser's menu for pictures.
  picture: { borderRadius: BorderRadius.L, pointerEvents: 'none' },
  corner: {
    position: 'absolute',
    left: Spacing.S,
    right: Spacing.S,
    bottom: Spacing.S,
    alignItems: 'flex-end',
    gap: Spacing.S,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.S,
    borderRadius: BorderRadius.MAX,
    backgroundColor: Colors.white,
  },
  square: { width: '90%', aspectRatio: 1 },
});
