/*
 * Lays out the home feed: a Spotify callout, the promoted taste carousel, the other carousels,
 * then categories and playlists. One hook holds the three reads and a joint refetch, which the
 * pull, the in-sight hook and a retry after total failure share. The carousels' answer gives the
 * rows, and the two lowest parts follow in a deferred render. Scroll offsets go to the shared
 * header context.
 */
import { usePathname } from 'expo-router';
import { type ComponentProps, useDeferredValue } from 'react';
import Animated, { Easing, FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { useGetFeaturedEventPlaylists } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { useListCategories } from '@/features/event-feeds/useListCategories';
import { useTrackUserLocation } from '@/features/event-feeds/useTrackUserLocation';
import { SpotifySyncCallout } from '@/features/spotify/SpotifySyncCallout';
import { onLeaving } from '@/platform/input/onLeaving';
import { useMoving } from '@/platform/input/useMoving';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { useWhenInSight } from '@/shell/page/useWhenInSight';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { useRefresh } from '@/ui/foundation/lists/listRules';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { EventCarousel, useCarouselNavigation } from '../carousels/EventCarousel';
import { EventCarouselsSection } from '../carousels/EventCarouselsSection';
import { SPOTIFY_TASTE, useGetHomeTabCarousel } from '../carousels/useGetHomeTabCarousel';
import { DiscoverMoreSection } from '../categories/DiscoverMoreSection';
import { useFeedFilters, useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';
import { FeaturedEventSelectsCarousel } from '../selects/FeaturedEventSelectsCarousel';
import { HomeTabScrollView } from './HomeTabScrollView';
import { getExpandedHeaderHeight } from './measures';
import { useHomeSpotify } from './useHomeSpotify';

/**
 * Takes 250 ms, while the taste carousel waits 350 before its fade. When both start together, the
 * callout is gone 100 ms before the carousel begins to show.
 */
const CALLOUT_OUT = onLeaving(FadeOut.duration(250).easing(Easing.in(Easing.quad)));
// Quadratic easing out, as the Bézier curve that a browser knows too.
const TASTE_IN = FadeIn.duration(500)
  .delay(350)
  .easing(Easing.bezier(0.5, 1, 0.89, 1));
/**
 * A damping ratio of 1 brings the sections to rest without overshooting.
 */
const MAKING_ROOM = LinearTransition.springify(650).dampingRatio(1);

export function HomeTabContent() {
  const { onScroll, scrollViewRef, scrollToTop } = useScrollHeaderExpander();
  const { carousels, categories, playlists, refetchAll } = useHomeFeed();
  const spotify = useHomeSpotify();
  const { handleEventPress, handleAllPress } = useCarouselNavigation();
  const { trackHomeTabScreenView } = useTrackRudderStackEvent();
  const { isIOS } = usePlatform();
  // The Spotify sync is started but not waited for: the promise returned here settles with the
  // feed's reads alone.
  const pull = useRefresh(() => {
    spotify.syncIfConnected();
    return refetchAll();
  });

  useTrackUserLocation();
  // The tab press scrolls up only while the home feed itself is the current path.
  useOverrideTabBar({ route: '(homeTab)', onPress: scrollToTop, enabled: usePathname() === '/home' });
  useWhenInSight(() => void refetchAll());
  useAppHasEnteredFromBackground({ onEntered: () => void trackHomeTabScreenView() });

  const rows = carousels.data?.carousels ?? [];
  // This is the same object as in `rows`, so the filter further down can take it out by identity,
  // and it isn't drawn twice. With nothing promoted, that filter keeps every row.
  const promoted = spotify.promotesTaste ? rows.find(({ id }) => id === SPOTIFY_TASTE) : undefined;
  // True only when all three reads have failed. The lower parts then go away, and the carousels'
  // section is left to show the error, with a retry that refetches everything instead of the
  // carousels alone.
  const hasNothing = [carousels, categories, playlists].every((read) => failureOf(read));
  // What lies below the screen's edge is drawn in the pauses, so that it never holds the events up.
  const below = useDeferredValue(hasNothing ? null : { categories, playlists }, null);

  // The deferred value starts as null, so the first render has no lower sections. Later they may
  // briefly show older reads than the carousels above them do.
  return (
    <HomeTabScrollView
      headerHeight={getExpandedHeaderHeight(!isIOS)}
      {...pull}
      onScroll={onScroll}
      scrollViewRef={scrollViewRef}
    >
      {spotify.callout && (
        <Animated.View entering={FadeIn} exiting={CALLOUT_OUT} style={{ paddingVertical: 16 }}>
          <SpotifySyncCallout {...spotify.callout} />
        </Animated.View>
      )}
      {promoted && (
        <Section entering={TASTE_IN}>
          <EventCarousel
            carousel={promoted}
            onEventPress={(event, flyerAspectRatio) => handleEventPress(promoted, event, flyerAspectRatio)}
            onAllPress={() => handleAllPress(promoted)}
          />
        </Section>
      )}
      <Section>
        <EventCarouselsSection
          carousels={rows.filter((row) => row !== promoted)}
          isFetching={carousels.isPending}
          error={!!failureOf(carousels)}
          onRetry={hasNothing ? refetchAll : carousels.refetch}
        />
      </Section>
      {below && (
        <>
          <Section>
            <DiscoverMoreSection
              categories={below.categories.data?.categories}
              isLoading={below.categories.isPending}
              isError={!!failureOf(below.categories)}
            />
          </Section>
          <Section>
            <FeaturedEventSelectsCarousel
              playlists={below.playlists.data?.playlists}
              isLoading={below.playlists.isPending}
              error={failureOf(below.playlists)?.error}
            />
          </Section>
        </>
      )}
    </HomeTabScrollView>
  );
}

/**
 * The layout animation comes after the spread props, so a caller can't replace it by passing its
 * own.
 */
const Section = (props: ComponentProps<typeof Animated.View>) => (
  <Animated.View {...props} layout={useMoving(MAKING_ROOM)} />
);

/** The three reads of the home feed. */
function useHomeFeed() {
  const { coordinates, currentLocation, isDateFilterSelected } = useHomeTabFiltersContext();
  const carousels = useGetHomeTabCarousel(useFeedFilters({ limit: 10, isDateFilterSelected }));
  const categories = useListCategories();
  // Stays off until there are coordinates, which is why `running` leaves it out before then.
  const playlists = useGetFeaturedEventPlaylists(currentLocation, { enabled: !!coordinates });

  // `refetch` runs even a query that is switched off because it waits for the place.
  const running = coordinates ? [carousels, categories, playlists] : [categories];
  // `allSettled` waits for the slowest read and never rejects, so one failed read doesn't cut a
  // refresh short.
  const refetchAll = () => Promise.allSettled(running.map(({ refetch }) => refetch()));

  return { carousels, categories, playlists, refetchAll };
}
