import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { PreRenderedEventDetailsInput } from '../../params/event/preRenderedEventDetails';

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
