import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSharecutExperiment } from '@/features/referrals/useSharecutExperiment';
import { getErrorCode } from '@/services/api/errors';
import { trpc } from '@/services/api/trpc';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useEventPlaylistSearchParams, writePlaylistLocation } from '@/shell/navigation/params/discover';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { ScrollHeaderExpanderContextProvider } from '@/ui/controls/ScrollHeaderExpanderContext';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { EventLocationSelector } from './filters/sheets/EventLocationSelector';
import { EventPlaylistPageHeader } from './playlist/EventPlaylistPageHeader';
import { PlaylistEvents, useGetEventPlaylist } from './playlist/PlaylistEvents';

/** One of the Vexo Selects. */
export const EventPlaylistPage = () => (
  <ScrollHeaderExpanderContextProvider>
    <EventPlaylistPageContent />
  </ScrollHeaderExpanderContextProvider>
);

function EventPlaylistPageContent() {
  const { slug, location, trackingContext, ...initial } = useEventPlaylistSearchParams();
  const router = useSafeRouter();
  const query = useGetEventPlaylist({ slug, location });
  const playlist = query.data?.playlist;
  const [isChoosingPlace, setChoosingPlace] = useState(false);
  useTrackPlaylistVisit(slug, trackingContext);
  // A count of 0 gives way to that of the link which led here, as an empty title does. Without one it is still a count.
  const totalAttending = playlist?.totalAttending || (initial.initialTotalAttending ?? playlist?.totalAttending);
  const isEmpty = playlist?.events.length === 0;

  if (!playlist && getErrorCode(query.error) === 'NOT_FOUND') {
    return (
      <PageNotFound
        headerText="We couldn't find that playlist"
        paragraphText="It may have ended, or the link may be wrong."
        buttonText="Go back"
        onButtonPress={router.back}
      />
    );
  }
  return (
    <>
      <EventPlaylistPageHeader
        slug={slug}
        title={playlist?.title || initial.initialTitle}
        image={playlist?.backgroundImage || playlist?.mobileBackgroundImage || initial.initialImage}
        imageColor={playlist?.accentColor || initial.initialImageColor}
        totalAttending={isEmpty ? undefined : totalAttending}
        description={playlist?.description || initial.initialDescription}
        location={location}
        onLocationPress={() => setChoosingPlace(true)}
      />
      <PlaylistEvents key={playlist?.events.map(({ id }) => id).join()} slug={slug} query={query} />
      {isChoosingPlace && (
        <EventLocationSelector
          displayGlobally
          location={location}
          onSelectLocation={(place) => router.setParams({ location: writePlaylistLocation(place) })}
          onClose={() => setChoosingPlace(false)}
        />
      )}
    </>
  );
}

/** Counts a visit as a query, so that a second one finds its answer in the cache and counts no more. */
const useTrackEventPlaylistView = (playlistSlug: string) =>
  useQuery(
    trpc.events.playlists.trackEventPlaylistView.queryOptions({ playlistSlug }, { retry: false, staleTime: Infinity }),
  );

/** Tells of a visit to all who count them, and to the Sharecuts that a playlist may stand for. */
function useTrackPlaylistVisit(slug: string, originatingFrom?: string) {
  const { trackEvent } = useMixpanel();
  const { trackPlaylistIndividualScreenView } = useTrackRudderStackEvent();
  const { setSharecutKey } = useSharecutExperiment();

  const arrive = useEffectEvent((visited: string) => {
    void trackEvent({ eventName: 'Mobile- Playlist View - Playlists', mixpanelEventParams: { slug: visited } });
    void setSharecutKey(visited);
  });
  useEffect(() => arrive(slug), [slug]);
  useTrackEventPlaylistView(slug);
  useAppHasEnteredFromBackground({
    onEntered: () => void trackPlaylistIndividualScreenView({ params: { slug, originatingFrom } }),
  });
}
