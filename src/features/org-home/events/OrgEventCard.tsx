import type { ComponentProps } from 'react';
import { GroupEventCard } from '@/features/org-look/GroupEventCard';
import type { OrgEvent } from '@/services/api/data/useGetEvent';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type Props = Pick<ComponentProps<typeof GroupEventCard>, 'status' | 'renderMetrics' | 'groupHasPaymentsEnabled'> & {
  event: OrgEvent;
};

/** The card that leads to an event's overview. */
export function OrgEventCard({ event, ...card }: Props) {
  const { push } = useSafeRouter();
  const ids = { groupId: event.group, eventId: event._id };
  return (
    <GroupEventCard
      {...card}
      {...ids}
      source="profile"
      eventName={event.name}
      flyer={event.flyer}
      flyerBlurHash={event.flyerBlurHash}
      subtitle1={event.venueName}
      subtitle2={event.venueAddress}
      totalTickets={event.totalTickets}
      scannedTickets={event.scannedTickets}
      isFree={event.isFree}
      navigateMethod={() => push({ pathname: '/groups/[groupId]/event/[eventId]', params: ids })}
    />
  );
}
