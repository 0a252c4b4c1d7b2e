import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useSharecutExperiment } from '@/features/referrals/useSharecutExperiment';
import { trpc } from '@/services/api/trpc';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';

/** Counts a visit as a query, so that a second one finds its answer in the cache and counts no more. */
const useTrackEventPlaylistView = (playlistSlug: string) =>
  useQuery(
    trpc.events.playlists.trackEventPlaylistView.queryOptions({ playlistSlug }, { retry: false, staleTime: Infinity }),
  );

/** Tells of a visit to all who count them, and to the Sharecuts that a playlist may stand for. */
export function useTrackPlaylistVisit(slug: string, originatingFrom?: string) {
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
