import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { eventByUrlOptions } from '@/features/event-data/useGetEventByUrl';
import { queryClient } from '@/services/api/trpc';
import { loadSession } from '@/services/session/session';

/** Has the event of the link that started the app on its way while the app still gets ready. */
export function usePrefetchLinkedEvent() {
  const [, page, url] = /^\/([ef])\/([^/]+)$/.exec(usePathname()) ?? [];
  const prefetch = useEffectEvent(() => {
    if (url) void queryClient.prefetchQuery(eventByUrlOptions({ url, isUsingShortLink: page === 'f' }));
  });

  useEffect(() => {
    // The answer depends on who asks, so the session comes first.
    void loadSession().then(prefetch);
  }, []);
}
