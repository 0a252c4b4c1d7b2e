import { useDiscoverPageSearchParams } from '@/shell/navigation/params/discover/useDiscoverPageSearchParams';
import { slugToTitle } from '@/shell/sharing/links';
import { DiscoverFrame } from './discover/DiscoverFrame';
import { EventList } from './discover/EventList';
import { useGetEventsForCategoryInfinite } from './discover/feeds';
import { useTrackCategoryView } from './discover/useTrackCategoryView';

/** The events of one category. */
export function DiscoverPage() {
  const { slug, title, gradientColor } = useDiscoverPageSearchParams();
  return (
    <DiscoverFrame title={title || slugToTitle(slug)} gradientColor={gradientColor}>
      {!!slug && <DiscoverCategoryContent categorySlug={slug} />}
    </DiscoverFrame>
  );
}

function DiscoverCategoryContent({ categorySlug }: { categorySlug: string }) {
  useTrackCategoryView(categorySlug);
  const feed = useGetEventsForCategoryInfinite(categorySlug);
  return <EventList feed={feed} trackingContext={{ from: 'discover-category', slug: categorySlug }} />;
}
