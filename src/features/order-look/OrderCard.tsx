import { SquareArrowRightExit, Undo2 } from 'lucide-react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { calculateColorsForOrderCard } from './calculateColorsForOrderCard';
import { EventCard, OrderCardBackgroundComponent } from './EventCard';
import { getRegularTicketsRow, getStandardBelowCardRow } from './eventCardRows';
import { canChangeReturns } from './usePendingTicketPresses';

export interface OrderCardProps {
  order: AccountOrder;
  cutoutColor: string;
  /** A plain ground in place of the event's colour. */
  solidBackgroundColorClassName?: string;
  /** Sets the tickets apart from the event. */
  topRowBorder?: boolean;
  ticketReturnsFeatureFlagEnabled: boolean;
  onPress?: () => void;
  onPendingTransferPress: () => void;
  onPendingReturnPress: () => void;
}

/** An order in the orders tab. Tickets that are gone for good show nowhere. */
export function OrderCard({ order, topRowBorder, onPress, ...card }: OrderCardProps) {
  const { trackEvent } = useMixpanel();
  const { tickets } = order;
  const regular = tickets.filter((ticket) => !ticket.isPendingOrCompletedAction);
  const pendingTransfer = tickets.filter((ticket) => ticket.isPendingTransfer);
  const pendingReturn = tickets.filter((ticket) => ticket.isPendingReturn && !ticket.isPendingTransfer);

  const press = () => {
    void trackEvent({
      eventName: 'Mobile- Order Card Clicked- Orders Tab',
      mixpanelEventParams: { orderId: order.id, numTickets: order.items.length },
    });
    onPress?.();
  };

  return (
    <EventCard
      eventName={order.name}
      eventTime={order.timeRange}
      eventVenue={order.venue}
      imageUrl={order.flyer}
      imageBlurHash={order.flyerBlurHash}
      cutoutColor={card.cutoutColor}
      backgroundColor={calculateColorsForOrderCard(order).backgroundColor}
      BackgroundComponent={card.solidBackgroundColorClassName ? OrderCardBackgroundComponent : undefined}
      backgroundClassName={card.solidBackgroundColorClassName}
      onPress={onPress && press}
      inCardRows={regular.length > 0 && getRegularTicketsRow(regular, topRowBorder)}
      belowCardRows={
        <>
          {card.ticketReturnsFeatureFlagEnabled &&
            pendingReturn.length > 0 &&
            getStandardBelowCardRow(
              pendingReturn,
              Undo2,
              'Return pending',
              card.onPendingReturnPress,
              !canChangeReturns(pendingReturn, regular),
            )}
          {pendingTransfer.length > 0 &&
            getStandardBelowCardRow(
              pendingTransfer,
              SquareArrowRightExit,
              'Transfer pending',
              card.onPendingTransferPress,
            )}
        </>
      }
    />
  );
}
