import { ArrowRight } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventPageData } from '@/features/event-data/useGetEventByUrl';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette, readAccentColor } from '@/features/event-look/getEventPagePalette';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { EventPagePasswordOverlay } from './page/EventPagePasswordOverlay';
import { EventPageSkeleton } from './page/EventPageSkeleton';
import { OpenEventPage } from './page/OpenEventPage';
import { useGetEventResponseOrPreRenderedEventDetails } from './page/useGetEventResponseOrPreRenderedEventDetails';
import { useTrackEventPageView } from './page/useTrackEventPageView';

/** The public page of one event: where every link to it leads. */
export function EventPage() {
  // The session decides what the page shows, and what it asks the server for.
  const { isLoading } = useSession();
  const { url } = usePublicEventPageSearchParams();
  // A link to another event may change the address of this very screen, and what was begun here belongs to this event.
  return isLoading ? null : <EventAtLink key={url} />;
}

export { EventPage as EventPageAtShortUrl, EventPage as EventPageAtUrl };

function EventAtLink() {
  const { url, isUsingShortLink, isOnEventPage, preRenderedEventDetails, ...params } = usePublicEventPageSearchParams();
  const [password, setPassword] = useState<string>();
  const link = { url, isUsingShortLink, password };
  const { eventResponse, isInitialLoading, isFetching, isNotFound, error, refetch } =
    useGetEventResponseOrPreRenderedEventDetails({ link, isOnEventPage, preRenderedEventDetails });
  useTrackEventPageView({ url, isUsingShortLink, trackingLink: params.t, affiliateLink: params.a }, eventResponse);

  if (isNotFound) return <EventNotFound />;
  if (!eventResponse)
    return error ? (
      <EventUnavailable error={error} onRetry={refetch} />
    ) : (
      <EventPageSkeleton flyerAspectRatio={params.flyerAspectRatio} />
    );

  const unlock = (next: string) => {
    if (next === password) void refetch();
    else setPassword(next);
  };
  return (
    <EventPageContextProvider
      palette={getPalette(eventResponse)}
      eventId={eventResponse.eventData.eventId}
      groupId={eventResponse.passwordUnlocked ? eventResponse.groupData.groupId : undefined}
    >
      {eventResponse.passwordUnlocked ? (
        <OpenEventPage event={eventResponse} {...{ isInitialLoading, isFetching }} />
      ) : (
        <EventPagePasswordOverlay
          event={eventResponse.eventData}
          onSubmit={unlock}
          isLoading={isFetching}
          hasAttempted={password !== undefined}
          hasFailed={!!error}
        />
      )}
    </EventPageContextProvider>
  );
}

const getPalette = ({ eventData, eventType }: EventPageData) =>
  getEventPagePalette({ lightMode: eventType.lightMode, accentColor: readAccentColor(eventData.accentColor) });

function EventNotFound() {
  const { replace } = useSafeRouter();
  return (
    <PageNotFound
      headerText="Uhh... we couldn't find that event"
      paragraphText="It might have been deleted or the link was incorrect."
      buttonText="Find other events"
      buttonIcon={<ArrowRight size={16} color={Colors.black} />}
      onButtonPress={() => replace('/explore')}
    />
  );
}

/** Says that the event can't be shown: the network or the server is down, or the server refuses. */
const EventUnavailable = ({ error, onRetry }: { error: unknown; onRetry: () => void }) => (
  <View style={styles.page}>
    <VexoPageHeader float leftAction="back" />
    <LoadFailure title="This event couldn't be loaded" error={error} retryText="Retry" onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: GlobalColors.background },
});
