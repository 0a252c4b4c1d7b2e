import type { Href } from 'expo-router';
import { fullName } from '@/domain/accounts/fullName';
import { formatDate } from '@/domain/dates/format';
import { dateFromObjectId } from '@/domain/ids';
import type { RouterOutputs } from '@/services/api/trpc';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { StatusItem } from './StatusItem';

export type EventOrderRow = RouterOutputs['events']['fetchEventOrders']['orders'][number];

const pressEvent = { eventName: 'Mobile-  Attendee Order Click-  Event Orders' };

export function OrderRow({ order, href }: { order: EventOrderRow; href: Href }) {
  const { _id, avi, totalItems, identifier, orderNumber, isTapToPayOrder } = order;
  const placedAt = formatDate(dateFromObjectId(_id), 'MMM Do, hh:mmA');
  return (
    <StatusItem
      image={avi}
      title={fullName(order) || 'No Associated Account'}
      description={
        <>
          <Paragraph
            variants={['small', 'whiteWithOpacity']}
          >{`${totalItems} ${identifier} - ${orderNumber}`}</Paragraph>
          <Paragraph variants={['xs', 'grey']}>{isTapToPayOrder ? `${placedAt} (In-Person)` : placedAt}</Paragraph>
        </>
      }
      borderRadius={6}
      maxWidth="100%"
      href={href}
      mixpanelParams={pressEvent}
    />
  );
}
