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

type TicketOnSale = Omit<Rules, 'startingValue'> & { name: string; quantityAvailable: number };

/** Why nobody can buy that many of a ticket; undefined when they can. */
export function refusalOfQuantity(ticket: TicketOnSale, quantity: number) {
  const { name, quantityAvailable } = ticket;
  if (quantityAvailable < quantity) return `Only ${quantityAvailable} of "${name}" can still be bought.`;
  const { increment, minValue, maxValue, hasReachedLimit } = computeTicketIncrementValues({
    ...ticket,
    startingValue: quantity,
  });
  if (hasReachedLimit) return `You already have as many of "${name}" as one person may buy.`;
  if (quantity > (maxValue ?? quantity)) return `You can buy up to ${maxValue} of "${name}".`;
  if (quantity < (minValue ?? 1)) return `"${name}" is sold from ${minValue} tickets on.`;
  if (quantity % increment) return `"${name}" is sold in packs of ${increment}.`;
  return undefined;
}

/** How many of a ticket on sale can be chosen, and why no more. The bounds count tickets, also for packs. */
export function quantityBounds(ticket: TicketOnSale) {
  const {
    increment,
    minValue = 0,
    maxValue = Infinity,
  } = computeTicketIncrementValues({ ...ticket, startingValue: 0 });
  const left = Math.min(maxValue, ticket.quantityAvailable);
  const wholePacks = left - (left % increment);
  const most = wholePacks < minValue ? 0 : wholePacks;
  const whyNoMore = refusalOfQuantity(ticket, Math.max(most + increment, minValue));
  return { increment, minValue, maxValue: most, whyNoMore };
}
