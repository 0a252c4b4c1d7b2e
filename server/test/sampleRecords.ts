import { accountIdOf, eventIdOf, groupIdOf, sampleId, ticketIdOf } from '../world/sample/ids';
import type { World } from '../world/world';

function found<Record>(record: Record | undefined, name: string): Record {
  if (!record) throw new Error(`The sample world has no ${name}`);
  return record;
}

/** Finds the records of the sample world by their names. They are the server's own: a test may change them. */
export function sampleRecords(world: () => World) {
  const orders = (handle: string, url: string) =>
    [...world().orders.values()].filter(
      ({ accountId, eventId }) => accountId === accountIdOf(handle) && eventId === eventIdOf(url),
    );
  return {
    account: (handle: string) => found(world().accounts.get(accountIdOf(handle)), handle),
    group: (url: string) => found(world().groups.get(groupIdOf(url)), url),
    event: (url: string) => found(world().events.get(eventIdOf(url)), url),
    series: (url: string) => found(world().series.get(sampleId('series', url)), url),
    ticket: (url: string, name: string) => found(world().ticketTypes.get(ticketIdOf(url, name)), `${name} at ${url}`),
    pin: (pin: string) => found(world().scannerPins.get(sampleId('pin', pin)), `PIN ${pin}`),
    orders,
    order: (handle: string, url: string) => found(orders(handle, url)[0], `order of ${handle} for ${url}`),
    /** The first transfer that is on its way to this person. */
    transferTo: (handle: string) =>
      found(
        [...world().transfers.values()].find(
          ({ recipientId, status }) => recipientId === accountIdOf(handle) && status === 'pending',
        ),
        `transfer to ${handle}`,
      ),
    /** "ada offered", "ada expired" or "ada waiting". */
    waitlistEntry: (name: string) => found(world().waitlistEntries.get(sampleId('waitlist entry', name)), name),
  };
}
