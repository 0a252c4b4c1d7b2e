type Rules = {
  startingValue: number;
  sellInMultiples: boolean;
  purchaseMin?: number | null;
  /** Used when the ticket has no minimum of its own. */
  defaultPurchaseMin?: number;
  purchaseLimit?: number | null;
  maxTicketsPerUser?: number | null;
  ticketsPurchasedByUser?: number;
};

/** The bounds, start and step of a ticket's quantity stepper. */
export function computeTicketIncrementValues({
  startingValue,
  sellInMultiples,
  purchaseMin,
  defaultPurchaseMin,
  purchaseLimit,
  maxTicketsPerUser,
  ticketsPurchasedByUser = 0,
}: Rules) {
  const increment = (sellInMultiples && purchaseMin) || 1;

  const left = purchaseLimit == null ? Infinity : Math.max(0, purchaseLimit - ticketsPurchasedByUser);
  const cap = Math.min(maxTicketsPerUser ?? Infinity, left);
  const maxValue = cap === Infinity ? undefined : cap - (cap % increment);

  const minimum = purchaseMin ?? defaultPurchaseMin;
  const minValue = minimum === undefined ? undefined : Math.min(minimum, maxValue ?? Infinity);

  return {
    startingValue: Math.max(Math.min(startingValue, maxValue ?? Infinity), minValue ?? -Infinity),
    increment,
    minValue,
    maxValue,
    hasReachedLimit: maxValue !== undefined && maxValue <= 0,
  };
}

/** How many of a ticket on sale can be chosen. The bounds count tickets, also for packs. */
export function quantityBounds(ticket: Omit<Rules, 'startingValue'> & { quantityAvailable: number }) {
  const {
    increment,
    minValue = 0,
    maxValue = Infinity,
  } = computeTicketIncrementValues({ ...ticket, startingValue: 0 });
  const left = Math.min(maxValue, ticket.quantityAvailable);
  const wholePacks = left - (left % increment);
  return { increment, minValue, maxValue: wholePacks < minValue ? 0 : wholePacks };
}
