import { DEFAULT_MINS_BEFORE_EVENT_TO_STOP_OFFERING_TO_WAITLIST, type TicketRelease } from '@/domain';
import { hasEnded } from '../events/events';
import type { Id } from '../ids';
import { minutesBefore } from '../instants';
import type { World } from '../world';
import { endOffer, isBeingPaid, offerTickets } from './offers';
import { availableReleases, endRelease } from './releases';
import {
  type WaitlistActions,
  type WaitlistDataStore,
  type WaitlistLockService,
  WaitlistReconciliationService,
} from './WaitlistReconciliationService';
import { queueFor, waitingFor } from './waitlist';

/** A waitlist ends with its event or its ticket. When it is switched off, people who wait already go on waiting. */
export function isWaitlistClosed(world: World, ticketTypeId: Id) {
  const ticket = world.ticketTypes.get(ticketTypeId);
  const event = ticket && world.events.get(ticket.eventId);
  return !ticket || event?.status !== 'live' || hasEnded(event) || !!ticket.removedAt;
}

export function endOfOffers(world: World, ticketTypeId: Id) {
  const ticket = world.ticketTypes.get(ticketTypeId);
  const startUtc = world.events.get(ticket?.eventId ?? '')?.startUtc ?? new Date(0).toISOString();
  const minutes =
    ticket?.waitlistMetadata?.minsBeforeEventToStopOfferingToWaitlist ??
    DEFAULT_MINS_BEFORE_EVENT_TO_STOP_OFFERING_TO_WAITLIST;
  return minutesBefore(startUtc, Math.max(0, minutes));
}

function dataStoreOf(world: World): WaitlistDataStore {
  const entries = (ticketTypeId: Id) =>
    waitingFor(world, ticketTypeId).map(({ _id, quantityRequested, createdAt }) => ({
      uniqueId: _id,
      quantityRequested,
      createdAt,
    }));
  const after = <Row extends { createdAt: string }>(rows: Row[], date: Date) =>
    rows.filter(({ createdAt }) => createdAt > date.toISOString());
  return {
    computeIsWaitlistClosed: async (key) => isWaitlistClosed(world, key.ticketTypeUniqueId),
    getWaitlistEndOfferDateTime: async (key) => new Date(endOfOffers(world, key.ticketTypeUniqueId)),
    getFifoTicketReleases: async (key) => availableReleases(world, key.ticketTypeUniqueId),
    getFifoTicketReleasesAfterDate: async (key, date) => after(availableReleases(world, key.ticketTypeUniqueId), date),
    getFifoWaitlistEntries: async (key) => entries(key.ticketTypeUniqueId),
    getFifoWaitlistEntriesAfterDate: async (key, date) => after(entries(key.ticketTypeUniqueId), date),
  };
}

/** The lock keeps out other runs, but people go on buying and joining: each action checks again what a run has read. */
function actionsOf(world: World): WaitlistActions {
  const stillAvailable = (ticketTypeId: Id, releases: TicketRelease[]) =>
    availableReleases(world, ticketTypeId).filter((release) => releases.includes(release));
  return {
    async clearWaitlist({ ticketTypeUniqueId }) {
      for (const entry of queueFor(world, ticketTypeUniqueId)) {
        if (!isBeingPaid(world, entry._id)) endOffer(world, entry, 'cancelled-closed');
      }
      for (const release of availableReleases(world, ticketTypeUniqueId)) endRelease(world, release);
    },
    async offerTicketsToWaitlistEntry({ ticketTypeUniqueId }, { uniqueId = '' }, releases) {
      const entry = world.waitlistEntries.get(uniqueId);
      const available = stillAvailable(ticketTypeUniqueId, releases);
      if (entry?.status === 'waiting' && entry.quantityRequested === available.length)
        offerTickets(world, entry, available);
    },
    async releaseTicketsPublicly({ ticketTypeUniqueId }, releases) {
      for (const release of stillAvailable(ticketTypeUniqueId, releases)) endRelease(world, release);
    },
  };
}

/** These locks end with the process that holds them, so they need no lifetime. */
const locksOf = ({ waitlistLocks }: World): WaitlistLockService => ({
  async requestLockWithTTL({ ticketTypeUniqueId }) {
    if (waitlistLocks.has(ticketTypeUniqueId)) return undefined;
    waitlistLocks.add(ticketTypeUniqueId);
    return ticketTypeUniqueId;
  },
  releaseLock: async (_, lock) => void waitlistLocks.delete(lock),
});

const errorsOnly = { info() {}, error: (message: string, error: unknown) => console.error(message, error) };

export const reconciliationOf = (world: World) =>
  new WaitlistReconciliationService(dataStoreOf(world), actionsOf(world), locksOf(world), errorsOnly);
