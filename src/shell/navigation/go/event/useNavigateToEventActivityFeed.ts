import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type Feed = { eventUrl: string; openCommentModal?: boolean; lightMode?: boolean };

export function useNavigateToEventActivityFeed() {
  const { push } = useSafeRouter();
  return ({ eventUrl, openCommentModal = false, lightMode = false }: Feed) => {
    const options = [openCommentModal && 'openCommentModal=true', lightMode && 'lightMode=true'].filter(Boolean);
    const query = options.length ? `?${options.join('&')}` : '';
    push(`/e/${eventUrl}/activity-feed${query}`);
  };
}
