import { readAccentColor } from '@/features/event-look/getEventPagePalette';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { getFormat, luminance } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

type DrawnOrder = Partial<Pick<AccountOrder, 'tickets' | 'flyerPalette'>> & { accentColor?: string | null };

export interface OrderCardColors {
  backgroundColor: string;
  textColor: string;
  /** The tone of the text, not of its ground. */
  textColorClassName: 'light' | 'dark';
}

/** The text that reads best on `color`. */
export const textOn = (color: string): Omit<OrderCardColors, 'backgroundColor'> =>
  luminance(color, false) < 50
    ? { textColor: Colors.white, textColorClassName: 'light' }
    : { textColor: Colors.black, textColorClassName: 'dark' };

export function calculateColorsForOrderCard(order: DrawnOrder): OrderCardColors {
  const backgroundColor = colorOf(order);
  return { backgroundColor, ...textOn(backgroundColor) };
}

/** Whether all tickets are passed on, or all cancelled. An order whose tickets are not known has lost none. */
export const areAllTicketsGone = ({ tickets }: DrawnOrder) =>
  !!tickets &&
  (tickets.every((ticket) => ticket.sentToTransferDocId) || tickets.every((ticket) => ticket.cancellationMetadata));

function colorOf({ tickets, flyerPalette, accentColor = Colors.primary }: DrawnOrder) {
  if (areAllTicketsGone({ tickets })) return Colors.grey;
  if (flyerPalette?.vibrant && getFormat(flyerPalette.vibrant)) return flyerPalette.vibrant;
  return accentColor ? readAccentColor(accentColor) : Colors.palettes.brand[900];
}
