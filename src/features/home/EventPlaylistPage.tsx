import { useState } from 'react';
import { getErrorCode } from '@/services/api/errors';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import {
  useEventPlaylistSearchParams,
  writePlaylistLocation,
} from '@/shell/navigation/params/discover/useEventPlaylistSearchParams';
import { ScrollHeaderExpanderContextProvider } from '@/ui/controls/ScrollHeaderExpanderContext';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { EventLocationSelector } from './filters/sheets/EventLocationSelector';
import { EventPlaylistPageHeader } from './playlist/EventPlaylistPageHeader';
import { PlaylistEvents } from './playlist/PlaylistEvents';
import { useGetEventPlaylist } from './playlist/useGetEventPlaylist';
import { useTrackPlaylistVisit } from './playlist/useTrackPlaylistVisit';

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
        totalAttending={playlist?.totalAttending || (initial.initialTotalAttending ?? playlist?.totalAttending)}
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
