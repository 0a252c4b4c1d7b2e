import { formatDate } from '@/domain/dates/format';
import { isNowBetween } from '@/domain/dates/relativeDates';
import { DEFAULT_TIMEZONE, dateInZone } from '@/domain/dates/timezones';
import { useEventOrComplain } from '@/features/org-look/useEventOrComplain';
import { useNow } from '@/platform/device/useNow';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useGetGroupEvents } from '@/services/api/data/useGetGroupEvents';
import { happened } from '@/services/api/happened';
import { useSession } from '@/services/session/SessionContext';
import { useWhenInSight } from '@/shell/page/useWhenInSight';
import { useGetTrackingLinks } from '../tracking-links/trackingLinkCalls';

/** What the overview says about its event. Until the event has come, its entry in the organization's list speaks. */
export function useEventOverview({ groupId, eventId }: { groupId: string; eventId: string }) {
  const now = useNow();
  const { isAccountSession: enabled } = useSession();
  const eventQuery = useEventOrComplain(eventId);
  const event = eventQuery.data;
  const group = useGetGroup({ groupId }, { enabled }).data?.group;
  const listed = useGetGroupEvents({ groupId, status: 'active' }, { enabled, refetchOnMount: false }).data?.events;
  const links = useGetTrackingLinks({ eventId }, { enabled: enabled && event?.role === 'host' }).data?.trackingLinks;
  const known = event ?? listed?.find(({ _id }) => _id === eventId);

  // Tickets may have been scanned or sold since the last look.
  useWhenInSight(() => void happened('eventFiguresWanted', { eventId }));

  return {
    eventQuery,
    group,
    name: known?.name,
    flyer: known?.flyer,
    isDraft: known?.status === 'draft',
    isFree: known?.isFree ?? false,
    // Both records have to be there: nobody is told of a fault on a guess.
    needsPayments: !!event && !!group && !group.canAcceptPayments && !event.isFree,
    isInProgress: event?.status === 'live' && isNowBetween(now, event.startUtc, event.endUtc),
    startDate: event
      ? formatDate(dateInZone(event.startUtc, event.timezone || DEFAULT_TIMEZONE), 'MMM D, YYYY h:mm a z')
      : '',
    hostLink: event?.role === 'host' ? links?.find(({ type }) => type === 'host')?.value : undefined,
    async refresh() {
      void happened('eventFiguresWanted', { eventId });
      void happened('groupRecordWanted', { groupId });
    },
  };
}
