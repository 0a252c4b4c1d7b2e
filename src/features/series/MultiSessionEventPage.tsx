import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { View } from 'react-native';
import { z } from 'zod';
import { type MultiSessionEventResponse, useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { getErrorCode } from '@/services/api/errors';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToMultiSessionEventPage } from '@/shell/navigation/go/event';
import { strictParams } from '@/shell/navigation/params/routeParams';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { Page } from '@/shell/page/Page';
import { buildMultiSessionEventUrl } from '@/shell/sharing/links';
import { BackButton } from '@/ui/controls/header/BackButton';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { MultiSessionEventPageContent } from './MultiSessionEventPageContent';
import { usePollAfterAsyncEdit } from './page/usePollAfterAsyncEdit';

const multiSessionEventPublicUrlParamSchema = z.object({ url: z.string(), t: z.string().optional() });
const useLinkParams = strictParams(multiSessionEventPublicUrlParamSchema, 'Invalid series page search params');

export function MultiSessionEventPage_url() {
  const { url, t } = useLinkParams();
  useTrackMultiSessionEventPageView({ url, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ url, t })} trackingLink={t} />;
}

const useShortLinkParams = strictParams(
  z.object({ hexUrl: z.string(), t: z.string().optional() }),
  'Invalid short series page search params',
);

export function MultiSessionEventPage_hexUrl() {
  const { hexUrl, t } = useShortLinkParams();
  useTrackMultiSessionEventPageView({ hexUrl, trackingLinkValue: t });
  return <MultiSessionEventPage apiResponse={useGetMultiSessionEvent({ hexUrl, t })} trackingLink={t} />;
}

/** Counts the visits that a tracking link brings. A query, so that the same link counts once while it is fresh. */
const useTrackMultiSessionEventPageView = (input: RouterInputs['multiSessionEvents']['trackPageView']) =>
  useQuery(
    trpc.multiSessionEvents.trackPageView.queryOptions(input, { enabled: !!input.trackingLinkValue, retry: false }),
  );

interface MultiSessionEventPageProps {
  apiResponse: MultiSessionEventResponse;
  /** The two ids are given to the people who run the series. */
  groupId?: string;
  mseId?: string;
  trackingLink?: string;
}

/** A series of events: for guests, and with its two ids for the people who run it. */
export function MultiSessionEventPage(props: MultiSessionEventPageProps) {
  const { apiResponse, groupId } = props;
  const { setHasAsyncEdited } = usePollAfterAsyncEdit(apiResponse.refetch, !useIsFocused());
  const { trackEventSeriesScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackEventSeriesScreenView() });

  const { data, error } = apiResponse;
  const url = data?.url;
  // The page of a series that doesn't exist has its own way back.
  const needsWayBack = !data && getErrorCode(error) !== 'NOT_FOUND';
  const expectChanges = () => setHasAsyncEdited(true);

  return (
    <Page
      leftIcon={needsWayBack && <BackButton />}
      rightIcon={url && <HeaderButtons url={url} isOrganizer={!!groupId} />}
    >
      <MultiSessionEventPageContent {...props} onAsyncEdit={expectChanges} onListItemPress={expectChanges} />
    </Page>
  );
}

function HeaderButtons({ url, isOrganizer }: { url: string; isOrganizer: boolean }) {
  const navigateToSeries = useNavigateToMultiSessionEventPage();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: Spacing.M }}>
      {isOrganizer && (
        <CircleButton
          type="eye"
          backgroundColor={Colors.opacityZero}
          borderColor={Colors.opacityZero}
          aria-label="View the public page"
          onPress={() => navigateToSeries({ url })}
        />
      )}
      <ShareButton url={buildMultiSessionEventUrl(url)} triggerOnScreenshot={false} style={{ padding: Spacing.S }} />
    </View>
  );
}
