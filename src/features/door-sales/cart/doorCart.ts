import { Decimal } from 'decimal.js';
import { doorCartLimit, ticketMayBePurchasedWithTapToPay } from '@/domain/money/doorSales';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import type { RouterInputs } from '@/services/api/trpc';
import { type CoverCharges, isTicketCoverCharge } from '../cover-charges/coverCharges';

export type DoorTicketGroups = SaleList['ticketGroups'];
export type DoorTicket = DoorTicketGroups[number]['tickets'][number];

/** How many of each thing are in the cart, by the id of a ticket type or of a cover charge. */
export type Quantities = Record<string, number>;

type CartItemInput = RouterInputs['tapToPay']['createTapToPayCart']['items'][number];

export const getDoorTicketGroups = ({ ticketGroups }: SaleList, now: Date): DoorTicketGroups =>
  ticketGroups
    .map((group) => ({
      ...group,
      tickets: group.tickets.filter((ticket) => ticketMayBePurchasedWithTapToPay(ticket, now)),
    }))
    .filter(({ tickets }) => tickets.length > 0);

export const getTicketPrices = (groups: DoorTicketGroups, showFeesInPrice: boolean) =>
  new Map(
    groups
      .flatMap(({ tickets }) => tickets)
      .map(({ id, price, totalPrice = price }) => [id, showFeesInPrice ? totalPrice : price]),
  );

type Choice = [quantities: Partial<Quantities>, ticketPrices: ReadonlyMap<string, number>, coverCharges: CoverCharges];

/** The cart holds exactly what has a row on the screen: a count whose row has gone is neither shown nor charged. */
function getLines(...[quantities, ticketPrices, coverCharges]: Choice) {
  return [...ticketPrices.keys(), ...coverCharges.keys()].flatMap((id): { item: CartItemInput; unit: number }[] => {
    const quantity = quantities[id];
    if (!quantity) return [];
    const charge = isTicketCoverCharge(id) && coverCharges.get(id);
    if (!charge)
      return [{ item: { resourceType: 'ticket', resourceId: id, quantity }, unit: ticketPrices.get(id) ?? 0 }];
    const { amount: unit, title: customName } = charge;
    return [{ item: { resourceType: 'cover_charge', quantity, customPrice: unit, customName }, unit }];
  });
}

export const getCartItems = (...choice: Choice) => getLines(...choice).map(({ item }) => item);

export function getTotalPriceAndQuantity(...choice: Choice) {
  const lines = getLines(...choice);
  return {
    price: Decimal.sum(0, ...lines.map(({ item, unit }) => Decimal.mul(unit, item.quantity))).toNumber(),
    quantity: lines.reduce((sum, { item }) => sum + item.quantity, 0),
  };
}

export function getLimitMessage(total: number, currencySymbol: string, isLimitRaised: boolean) {
  const limit = doorCartLimit(isLimitRaised);
  if (total <= limit) return undefined;
  return isLimitRaised
    ? `The total for a cart cannot exceed ${currencySymbol}${limit}`
    : `The total for an at the door cart cannot exceed ${currencySymbol}${limit}`;
}
