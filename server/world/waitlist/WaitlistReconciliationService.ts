/*
 * Carries out one matching round for the waitlist of a ticket type, under a lock. A closed
 * waitlist is cleared; otherwise free tickets are offered from the oldest entry on, and the round
 * repeats for people who joined in the meantime. What is left at the end, or when the offer period
 * is over or nobody waits, goes through one filter that decides what may be sold publicly. The
 * store, the actions and the lock are passed in.
 */
import type { WaitlistQueueKey as Key, TicketRelease } from '@/domain';

/** What matching needs to know of somebody who waits. */
export type WaitingEntry = { uniqueId?: string; quantityRequested: number; createdAt: string };

/** All lists come oldest first. */
export interface WaitlistDataStore {
  computeIsWaitlistClosed(key: Key): Promise<boolean>;
  getWaitlistEndOfferDateTime(key: Key): Promise<Date>;
  getFifoTicketReleases(key: Key): Promise<TicketRelease[]>;
  /**
   * The date is that of a release the service already holds. Only later ones may come back, or the
   * same ticket would be in the list twice.
   */
  getFifoTicketReleasesAfterDate(key: Key, date: Date): Promise<TicketRelease[]>;
  getFifoWaitlistEntries(key: Key): Promise<WaitingEntry[]>;
  /**
   * Entries up to and including the date have had their turn in this run. Giving them again would
   * offer them tickets twice.
   */
  getFifoWaitlistEntriesAfterDate(key: Key, date: Date): Promise<WaitingEntry[]>;
}

export interface WaitlistActions {
  clearWaitlist(key: Key): Promise<void>;
  /**
   * Gets exactly as many releases as the entry asks for.
   */
  offerTicketsToWaitlistEntry(key: Key, entry: WaitingEntry, releases: TicketRelease[]): Promise<void>;
  releaseTicketsPublicly(key: Key, releases: TicketRelease[]): Promise<void>;
}

export interface WaitlistLockService {
  /** Nothing when the lock is held elsewhere. */
  requestLockWithTTL(key: Key, milliseconds: number): Promise<string | undefined>;
  /**
   * Takes the value that the request for the lock gave.
   */
  releaseLock(key: Key, lock: string): Promise<void>;
}

type Logger = { info(message: string): void; error(message: string, error: unknown): void };

/**
 * 'reconciled' also covers a waitlist that was cleared and a run that found nothing to do. After
 * 'error', offers made before the failure stand, as nothing here takes them back.
 */
export type WaitlistReconciliationResult = 'no-lock' | 'reconciled' | 'error';

const queue = ({ eventUniqueId, ticketTypeUniqueId }: Key) =>
  `for event Id ${eventUniqueId} and ticket type Id ${ticketTypeUniqueId}`;

/**
 * The last record is the newest because the lists come oldest first. An empty list would throw, so
 * callers check the length before.
 */
const lastCreated = (records: { createdAt: string }[]) => new Date(records[records.length - 1].createdAt);

/** Matches the tickets that have come free with the people who wait for them. It decides; `reconciliation.ts` stores and acts. */
export class WaitlistReconciliationService {
  /**
   * The lock lasts 15 minutes unless told otherwise (900,000 ms).
   */
  constructor(
    private readonly dataStore: WaitlistDataStore,
    private readonly actions: WaitlistActions,
    private readonly lockService: WaitlistLockService,
    private readonly logger?: Logger,
    private readonly reconciliationLockTtlInMilliseconds = 900_000,
  ) {}

  async reconcileWaitlist(key: Key): Promise<WaitlistReconciliationResult> {
    this.log(`Reconciling waitlist ${queue(key)}`);
    this.log(`Requesting lock with TTL ${this.reconciliationLockTtlInMilliseconds}`);
    // This is outside the try, so a failure to ask for the lock reaches the caller, and the
    // finally block never runs without a lock to give back.
    const lock = await this.lockService.requestLockWithTTL(key, this.reconciliationLockTtlInMilliseconds);
    if (!lock) {
      this.log(`Lock NOT acquired ${queue(key)}`);
      return 'no-lock';
    }
    this.log(`Lock acquired ${queue(key)}`);
    try {
      await this.reconcile(key);
      return 'reconciled';
    } catch (error) {
      this.logger?.error(`Error reconciling waitlist ${queue(key)}`, error);
      return 'error';
    } finally {
      // Runs after success and failure alike, and the caller gets the result only once the lock is
      // free.
      await this.lockService.releaseLock(key, lock);
      this.log(`Lock released ${queue(key)}`);
    }
  }

  /** Oldest entry first. A request that is too large keeps nobody behind it waiting. */
  async distributeTickets(key: Key, entries: WaitingEntry[], releases: TicketRelease[]) {
    this.log(`Distributing ${releases.length} ticket releases to ${entries.length} waitlist entries ${queue(key)}`);
    // A copy, because splice below removes what is given out and the caller's list has to stay
    // whole.
    const left = [...releases];
    for (const entry of entries) {
      const { uniqueId, quantityRequested } = entry;
      if (!left.length) {
        this.log(`No more tickets to distribute ${queue(key)}`);
        break;
      }
      this.log(`${left.length} available ticket releases remaining ${queue(key)}`);
      // With five tickets and requests for 2, 4 and 3, the first takes two, the second is passed
      // over because three are left, and the third takes those three.
      if (quantityRequested > left.length) {
        this.log(
          `Skipping waitlist entry ${uniqueId} because requested ticket amount ${quantityRequested} is greater than available number of tickets ${left.length} ${queue(key)}`,
        );
        continue;
      }
      this.log(`Assigning ${quantityRequested} tickets to waitlist entry ${uniqueId} ${queue(key)}`);
      // The tickets leave the list before the offer is awaited, so the next entry can't get them.
      // One offer is finished before the next begins.
      await this.actions.offerTicketsToWaitlistEntry(key, entry, left.splice(0, quantityRequested));
    }
    return { remainingTicketReleases: left };
  }

  /** Added tickets go on sale. Returned ones never do. */
  async handleExcessReleasedTickets(key: Key, releases: TicketRelease[]) {
    this.log(`Handling ${releases.length} excess released tickets ${queue(key)}`);
    const added = releases.filter(({ fulfillment }) => fulfillment.fulfillmentSource === 'more-tickets');
    this.log(`Publicly releasing ${added.length} ticket releases ${queue(key)}`);
    if (added.length) await this.actions.releaseTicketsPublicly(key, added);
  }

  private async reconcile(key: Key) {
    // Comes first, so that nobody gets an offer from a closed waitlist.
    if (await this.dataStore.computeIsWaitlistClosed(key)) {
      this.log(`Waitlist is closed ${queue(key)}. Clearing waitlist.`);
      await this.actions.clearWaitlist(key);
      return this.log(`Waitlist successfully cleared ${queue(key)}.`);
    }

    const releases = await this.dataStore.getFifoTicketReleases(key);
    this.log(`Found ${releases.length} ticket releases ${queue(key)}`);
    const end = await this.dataStore.getWaitlistEndOfferDateTime(key);
    this.log(`Waitlist end offer date time: ${end}`);
    // The end itself is already too late for new offers.
    if (Date.now() >= end.getTime()) {
      this.log(`Waitlist offer period has ended ${queue(key)}`);
      return this.letGo(
        key,
        releases,
        `There are ${releases.length} ticket releases left ${queue(key)}, releasing them!`,
      );
    }

    const entries = await this.dataStore.getFifoWaitlistEntries(key);
    this.log(`Found ${entries.length} waitlist entries waiting on tickets ${queue(key)}`);
    // Checked before the releases because added tickets have to go on sale when nobody waits. It
    // also means that the distribution starts with at least one entry.
    if (!entries.length) {
      return this.letGo(key, releases, `No waitlist entries, so releasing tickets releases ${queue(key)}`);
    }
    if (!releases.length) return this.log(`No ticket releases, so nothing to do ${queue(key)}`);

    const left = await this.distributeAndCatchUp(key, entries, releases);
    await this.letGo(
      key,
      left,
      `Still have ${left.length} FINAL ticket releases left over ${queue(key)}, releasing them!`,
    );
  }

  /** People may join, and tickets come free, while the offers are being made. Gives the releases that are left. */
  private async distributeAndCatchUp(
    key: Key,
    entries: WaitingEntry[],
    releases: TicketRelease[],
  ): Promise<TicketRelease[]> {
    const { remainingTicketReleases: left } = await this.distributeTickets(key, entries, releases);
    if (!left.length) return left;
    this.log(`Still have ${left.length} ticket releases left over ${queue(key)}`);
    // Tickets are given out from the front, so the last one left is also the newest that this
    // round knew of. Its date therefore misses no later release.
    const [newerEntries, newerReleases] = await Promise.all([
      this.dataStore.getFifoWaitlistEntriesAfterDate(key, lastCreated(entries)),
      this.dataStore.getFifoTicketReleasesAfterDate(key, lastCreated(left)),
    ]);
    // Newer releases go behind the older ones, which keeps the list oldest first. The repetition
    // ends when no ticket is left or nobody new has joined.
    if (newerEntries.length) return this.distributeAndCatchUp(key, newerEntries, [...left, ...newerReleases]);
    this.log(`No new waitlist entries since last reconciliation ${queue(key)}`);
    return [...left, ...newerReleases];
  }

  private async letGo(key: Key, releases: TicketRelease[], reason: string) {
    if (!releases.length) return;
    this.log(reason);
    await this.handleExcessReleasedTickets(key, releases);
  }

  private log(message: string) {
    this.logger?.info(message);
  }
}
