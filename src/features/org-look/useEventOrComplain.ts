import { useEffect, useEffectEvent } from 'react';
import { useGetEvent } from '@/services/api/data/useGetEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** The event of a page that can be used without it, and says in a toast that it did not come. */
export function useEventOrComplain(eventId: string) {
  const { showToast } = useToast();
  const query = useGetEvent({ eventId });

  const complain = useEffectEvent(() =>
    showToast({ type: 'error', title: 'Something went wrong while fetching the event' }),
  );
  const failedAt = query.error && query.isFetchedAfterMount ? query.errorUpdatedAt : 0;
  useEffect(() => {
    if (failedAt) complain();
  }, [failedAt]);

  return query;
}
