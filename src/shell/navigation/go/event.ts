import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { PreRenderedEventDetailsInput } from '../params/event/preRenderedEventDetails';

type EventTarget = {
  url: string;
  trackingLink?: string;
  flyerAspectRatio?: number;
  openWith?: 'guestlist';
  replace?: boolean;
  preRenderedEventDetails?: PreRenderedEventDetailsInput;
  waitlistEntryId?: string;
};

export function useNavigateToEvent() {
  const router = useSafeRouter();
  return ({ url, trackingLink, replace = false, preRenderedEventDetails, ...others }: EventTarget) => {
    const given = Object.entries({
      t: trackingLink,
      preRenderedEventDetails: preRenderedEventDetails && JSON.stringify(preRenderedEventDetails),
      ...others,
    }).filter(([, value]) => value !== undefined);
    const target = { pathname: `/e/${url}`, params: Object.fromEntries(given) };
    if (replace) router.replace(target);
    else router.push(target);
  };
}

type Feed = { eventUrl: string; openCommentModal?: boolean; lightMode?: boolean };

export function useNavigateToEventActivityFeed() {
  const { push } = useSafeRouter();
  return ({ eventUrl, openCommentModal = false, lightMode = false }: Feed) => {
    const options = [openCommentModal && 'openCommentModal=true', lightMode && 'lightMode=true'].filter(Boolean);
    const query = options.length ? `?${options.join('&')}` : '';
    push(`/e/${eventUrl}/activity-feed${query}`);
  };
}

/** Opens the public page of a series; `t` is a tracking link. */
export function useNavigateToMultiSessionEventPage() {
  const { push } = useSafeRouter();
  return (params: { url: string; t?: string }) => push({ pathname: '/(multiSessionEventPage)/series/[url]', params });
}
