import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { isPublicSeries } from '@/domain/events/series';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { EventSeriesSignifier } from '@/features/event-look/EventSeriesSignifier';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { usePressableScaled } from '@/ui/foundation/press/usePressScale';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { CardWithImage, EVENT_IMAGE_HEIGHT } from './CardWithImage';
import { EventCardAction } from './EventCardAction';
import { EventTicketsScannedProgressBar } from './EventCardProgressBar';
import { EventMetricsTable } from './EventMetricsTable';
import { type CircleStatus, StatusCircle } from './StatusCircle';

/** The height of what stands in a list beside these cards, which are as high as their content. */
export const GROUP_EVENT_CARD_HEIGHT = normalize(450);

const chips: Record<string, { status: CircleStatus; text: string } | undefined> = {
  draft: { status: 'warning', text: 'Draft' },
  live: { status: 'success', text: 'Happening Now' },
  upcoming: { status: 'upcoming', text: 'Upcoming' },
  ended: { status: 'none', text: 'Ended' },
  needsTicketSalesEnabled: { status: 'warning', text: 'Needs Ticket Sales Enabled' },
};

interface Props {
  /** Gets the flyer's width over its height. */
  navigateMethod: (flyerAspectRatio: number) => void;
  eventId?: string;
  groupId?: string;
  eventName?: string;
  flyer?: string;
  flyerBlurHash?: string;
  subtitle1?: string;
  subtitle2?: string;
  totalTickets?: number;
  scannedTickets?: number;
  isFree?: boolean;
  multiSessionEvent?: { status: string; url: string; name: string } | null;
  status?: string;
  groupHasPaymentsEnabled?: boolean | null;
  showManageAction?: boolean;
  /** Shows the event's figures, at the cost of a call for each card. */
  renderMetrics?: boolean;
  backgroundColor?: string;
  mixpanelParams?: MixpanelEvent;
  source?: string;
}

/** One event of an organization. */
export function GroupEventCard({
  navigateMethod,
  eventId,
  groupId,
  eventName,
  flyer,
  flyerBlurHash,
  subtitle1,
  subtitle2,
  totalTickets,
  scannedTickets,
  isFree = false,
  multiSessionEvent: series,
  status,
  groupHasPaymentsEnabled = true,
  showManageAction = true,
  renderMetrics = false,
  backgroundColor,
  mixpanelParams,
  source = 'profile',
}: Props) {
  // A recycled card brings another flyer, whose shape is not known yet.
  const [loaded, setLoaded] = useState<{ flyer?: string; ratio: number }>();
  const flyerAspectRatio = loaded && loaded.flyer === flyer ? loaded.ratio : 1;

  const chip = chips[groupHasPaymentsEnabled || isFree ? (status ?? '') : 'needsTicketSalesEnabled'];

  const { trackEvent } = useMixpanel();
  const { scaleAnimatedStyle, ...scaling } = usePressableScaled();
  const press = {
    ...scaling,
    onPress() {
      if (mixpanelParams) void trackEvent(mixpanelParams);
      navigateMethod(flyerAspectRatio);
    },
  };

  return (
    <Animated.View style={scaleAnimatedStyle}>
      <CardWithImage
        image={flyer}
        blurHash={flyerBlurHash}
        cardHeight="auto"
        imageHeight={EVENT_IMAGE_HEIGHT}
        backgroundColor={backgroundColor}
        onLoad={({ source: { width, height } }) => setLoaded({ flyer, ratio: width / height || 1 })}
        pressOnImage={press}
      >
        {isPublicSeries(series) && (
          <EventSeriesSignifier
            mse={series}
            source={source}
            backgroundColorClassName={ActivityFeedColors.getBackgroundColorClassName(false)}
          />
        )}
        {/* A screen reader finds no link within a button, so the button stands beside the link to the series. */}
        <Pressable role="button" {...press} style={styles.event}>
          <Header variants={['h4']} numberOfLines={2}>
            {eventName}
          </Header>
          {renderMetrics && (
            <RequirePermissions requiredPermissions={['view_sales_analytics']} groupId={groupId} eventId={eventId}>
              {() => <EventMetricsTable eventId={eventId ?? ''} isFree={isFree} countUp={false} />}
            </RequirePermissions>
          )}
          <View style={styles.subtitles}>
            <Subtitle text={subtitle1} />
            <Subtitle text={subtitle2} />
          </View>
          {!!totalTickets && !!scannedTickets && (
            <EventTicketsScannedProgressBar totalTickets={totalTickets} scannedTickets={scannedTickets} />
          )}
          <View style={styles.footer}>
            {chip && <StatusCircle {...chip} />}
            {showManageAction && <EventCardAction />}
          </View>
        </Pressable>
      </CardWithImage>
    </Animated.View>
  );
}

const Subtitle = ({ text }: { text?: string }) =>
  text ? (
    <Paragraph variants={['bold', 'xs', 'whiteWithOpacity']} numberOfLines={1}>
      {text}
    </Paragraph>
  ) : null;

const styles = StyleSheet.create({
  event: { gap: Spacing.L },
  subtitles: { gap: Spacing.XS },
  footer: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
});
