const MAX_ENTRIES = 50;

/** How many types of a ticket list fit on a card. Cards come and go; the same few lists come back. */
const fittingCounts = new Map<string, number>();

export const getFittingCount = (ticketList: string) => fittingCounts.get(ticketList);

export function setMeasurementCache(ticketList: string, count: number) {
  fittingCounts.delete(ticketList);
  fittingCounts.set(ticketList, count);
  const [oldest] = fittingCounts.keys();
  if (fittingCounts.size > MAX_ENTRIES) fittingCounts.delete(oldest);
}
