import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type DiscoverPage = {
  /** A category's name, or the whole path of a discover page. */
  slug: string;
  title?: string;
  imageUrl?: string;
  blurHash?: string;
  categoryIndex?: string;
  gradientColor?: string;
  trackingContext?: 'carousels' | 'discover-more' | 'deeplink';
};

export function useNavigateToDiscoverPage() {
  const { push } = useSafeRouter();
  return ({ slug, ...params }: DiscoverPage) => {
    const pathname = slug.includes('/discover/') ? slug : `/discover/${slug}`;
    push({ pathname, params });
  };
}
