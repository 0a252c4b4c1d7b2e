/*
 * Holds four discover pages that differ in their feed, title and tracking. Each page renders a
 * frame, which sets up the scroll context and the header, and a content component inside it, which
 * reads the feed and passes it to the event list. The content has to sit inside the frame, since
 * the list and the header share the scroll offset through that context.
 */
import type { PropsWithChildren } from 'react';
import { VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { useGetExploreEvents, useGetRecommendedExploreEvents } from '@/features/event-feeds/useGetExploreEvents';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useDiscoverPageSearchParams } from '@/shell/navigation/params/discover';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { slugToTitle } from '@/shell/sharing/links';
import { ScrollHeaderExpanderContextProvider } from '@/ui/controls/ScrollHeaderExpanderContext';
import { SPOTIFY_TASTE } from './carousels/useGetHomeTabCarousel';
import { DiscoverHeader } from './discover/DiscoverHeader';
import { EventList } from './discover/EventList';
import {
  useExploreInput,
  useGetEventsForCategoryInfinite,
  useGetSpotifyCarouselEventsInfinite,
} from './discover/feeds';

/** The events of one category. */
export function DiscoverPage() {
  // An empty title falls back to the slug just as a missing one does. Without a slug the frame
  // stands alone, and no feed is read.
  const { slug, title, gradientColor } = useDiscoverPageSearchParams();
  return (
    <DiscoverFrame title={title || slugToTitle(slug)} gradientColor={gradientColor}>
      {!!slug && <DiscoverCategoryContent categorySlug={slug} />}
    </DiscoverFrame>
  );
}

/**
 * A component of its own because hooks can't be called on a condition: it mounts only with a slug,
 * so neither the tracking nor the query gets an empty one.
 */
function DiscoverCategoryContent({ categorySlug }: { categorySlug: string }) {
  useTrackCategoryView(categorySlug);
  const feed = useGetEventsForCategoryInfinite(categorySlug);
  return <EventList feed={feed} trackingContext={{ from: 'discover-category', slug: categorySlug }} />;
}

export const DiscoverForYouPage = () => (
  <DiscoverFrame title="for you">
    <DiscoverForYouContent />
  </DiscoverFrame>
);

function DiscoverForYouContent() {
  // The fixed name stands where a category page reports its slug.
  useTrackCategoryView('for-you');
  const feed = useGetRecommendedExploreEvents(useExploreInput('Newest'));
  return <EventList feed={feed} trackingContext={{ from: 'discover-for-you' }} />;
}

export const DiscoverTrendingPage = () => (
  <DiscoverFrame title="trending">
    <DiscoverTrendingContent />
  </DiscoverFrame>
);

function DiscoverTrendingContent() {
  useTrackCategoryView('trending');
  const feed = useGetExploreEvents(useExploreInput('Trending'));
  return <EventList feed={feed} trackingContext={{ from: 'discover-trending' }} />;
}

export const SpotifyTasteRoute = () => (
  <DiscoverFrame title="music you love">
    <SpotifyTasteContent />
  </DiscoverFrame>
);

function SpotifyTasteContent() {
  // This page sends no category view. Its cards carry the tracking link, and the taste carousel's
  // id as their slug.
  const feed = useGetSpotifyCarouselEventsInfinite();
  return (
    <EventList
      feed={feed}
      trackingLink={VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK}
      trackingContext={{ from: 'discover-category', slug: SPOTIFY_TASTE }}
    />
  );
}

/** A list under the header that the page's address describes. */
function DiscoverFrame({ children, ...header }: PropsWithChildren<{ title: string; gradientColor?: string }>) {
  // All four pages can get their picture from the address, but only the category page takes its
  // title and colour from there too.
  const { imageUrl, blurHash } = useDiscoverPageSearchParams();
  return (
    <ScrollHeaderExpanderContextProvider>
      <DiscoverHeader {...header} imageUrl={imageUrl} blurHash={blurHash} />
      {children}
    </ScrollHeaderExpanderContextProvider>
  );
}

function useTrackCategoryView(category: string) {
  const { trackingContext: originatingFrom } = useDiscoverPageSearchParams();
  const { trackDiscoverCategoryScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({
    onEntered: () => void trackDiscoverCategoryScreenView({ params: { originatingFrom, category } }),
  });
}
