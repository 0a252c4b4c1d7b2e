import { minutesFromNow } from '../../instants';
import type { WaitlistEntry } from '../../waitlist/records';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, sampleId, ticketIdOf } from '../ids';

export function addWaitlist(world: World) {
  const entry = (
    name: string,
    ticket: string,
    facts: Pick<WaitlistEntry, 'status' | 'quantityRequested' | 'offer'>,
  ) => {
    const _id = sampleId('waitlist entry', name);
    world.waitlistEntries.set(_id, {
      _id,
      accountId: accountIdOf('ada'),
      eventId: eventIdOf('velvet-hour'),
      ticketTypeId: ticketIdOf('velvet-hour', ticket),
      createdAt: minutesFromNow(-60 * 24 * 3),
      ...facts,
    });
  };
  const offer = (expiresIn: number) => ({
    offeredAt: minutesFromNow(expiresIn - 30),
    expiresAt: minutesFromNow(expiresIn),
    quantity: 1,
    fulfillments: [{ fulfillmentSource: 'more-tickets' as const }],
  });
  entry('ada offered', 'Balcony', { status: 'offered', quantityRequested: 1, offer: offer(30) });
  entry('ada expired', 'Stalls', { status: 'offered-expired', quantityRequested: 2, offer: offer(-90) });
  entry('ada waiting', 'Front table', { status: 'waiting', quantityRequested: 4 });
}
