import { useState } from 'react';
import type { EventPageData } from '@/features/event-data/EventPageData';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { getEventPagePalette, readAccentColor } from '@/features/event-look/getEventPagePalette';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useSession } from '@/services/session/SessionContext';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { EventPagePasswordOverlay } from '../locked/EventPagePasswordOverlay';
import { useGetEventResponseOrPreRenderedEventDetails } from '../record/useGetEventResponseOrPreRenderedEventDetails';
import { useTrackEventPageView } from '../record/useTrackEventPageView';
import { EventNotFound } from './EventNotFound';
import { EventPageSkeleton } from './EventPageSkeleton';
import { EventUnavailable } from './EventUnavailable';
import { OpenEventPage } from './OpenEventPage';

/** The public page of one event: where every link to it leads. */
export function EventPage() {
  // The session decides what the page shows, and what it asks the server for.
  const { isLoading, isAccountSession } = useSession();
  const { waitlistEntryId } = usePublicEventPageSearchParams();
  // An offer is only shown to its owner, and without it the page would say "sold out".
  if (waitlistEntryId && !isAccountSession) return <RequireAccount />;
  return isLoading ? null : <EventAtLink />;
}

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
        <OpenEventPage event={eventResponse} getEventByUrlParams={link} {...{ isInitialLoading, isFetching }} />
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
