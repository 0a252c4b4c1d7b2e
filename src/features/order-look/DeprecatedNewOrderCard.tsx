import type { ReactNode } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { OldVexoOrderLikeCardMultipleTickets } from './card/OldVexoOrderLikeCardMultipleTickets';
import { getTicketCountsAndNames, getTicketsListForDisplay } from './card/ticketLabels';
import {
  OldVexoOrderLikeCardEventNameAndStartTime,
  OldVexoOrderLikeCardGroupName,
  OldVexoOrderLikeCardLeftText,
} from './cornerTexts';
import { OldVexoOrderLikeCard } from './OldVexoOrderLikeCard';
import { VexoOrderLikeCardBackground } from './VexoOrderLikeCardBackground';
import { TintedCode } from './VexoQRCode';

export interface DeprecatedNewOrderCardProps {
  order: AccountOrder;
  accentColor: string;
  textColor: string;
  hideQrCode?: boolean;
  /** The window's width when absent. */
  height?: number;
  cutoutColor?: string;
  /** Drawn in place of the flyer. */
  backgroundComponent?: ReactNode;
  /** Drawn in place of the code. */
  centerComponent?: ReactNode;
  callouts?: ReactNode;
  onPress?: () => void;
}

/** An order on its event's flyer. */
export function DeprecatedNewOrderCard({ order, accentColor, textColor, ...card }: DeprecatedNewOrderCardProps) {
  const { width } = useDimensions();
  const { trackEvent } = useMixpanel();
  const tickets = order.tickets.filter((ticket) => !ticket.isPendingOrCompletedAction);

  const press = () => {
    void trackEvent({
      eventName: 'Mobile-  Order Card Clicked-  Orders Tab',
      mixpanelEventParams: { orderId: order.id, numTickets: order.items.length },
    });
    card.onPress?.();
  };

  return (
    <OldVexoOrderLikeCard
      height={card.height || width}
      onPress={card.onPress && press}
      callouts={card.callouts}
      backgroundComponent={
        card.backgroundComponent ?? (
          <VexoOrderLikeCardBackground
            imageUrl={order.flyer}
            imageBlurHash={order.flyerBlurHash}
            vibrantOrAccentColor={accentColor}
            cutoutColor={card.cutoutColor}
            height={card.height}
          />
        )
      }
      centerComponent={
        card.centerComponent ??
        (!card.hideQrCode && <TintedCode data={order.qrPayload} accentColor={accentColor} textColor={textColor} />)
      }
      topLeftComponent={<OldVexoOrderLikeCardGroupName groupName={order.groupName} textColor={textColor} />}
      topRightComponent={
        <OldVexoOrderLikeCardEventNameAndStartTime
          eventName={order.name}
          eventStartDate={order.date}
          textColor={textColor}
        />
      }
      bottomLeftComponent={<OldVexoOrderLikeCardLeftText text={String(order.number)} textColor={textColor} />}
      bottomRightComponent={
        <OldVexoOrderLikeCardMultipleTickets
          tickets={getTicketsListForDisplay(getTicketCountsAndNames(tickets))}
          textColor={textColor}
        />
      }
    />
  );
}
