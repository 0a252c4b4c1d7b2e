import { calculateColorsForOrderCard } from './calculateColorsForOrderCard';
import { DeprecatedNewOrderCard, type DeprecatedNewOrderCardProps } from './DeprecatedNewOrderCard';
import { createDeprecatedOrderCardCallouts } from './old/createDeprecatedOrderCardCallouts';

type Props = Omit<DeprecatedNewOrderCardProps, 'accentColor' | 'textColor' | 'callouts'> & {
  /** The event's colours when absent. */
  accentColor?: string;
  textColor?: string;
  ticketReturnsFeatureFlagEnabled: boolean;
  onPendingTransferCalloutPress?: () => void;
  onPendingTicketReturnsCalloutPress?: () => void;
};

/** An order on its event's flyer, and below it the tickets that are about to go. */
export function DeprecatedNewOrderCardWithCallouts({
  ticketReturnsFeatureFlagEnabled,
  onPendingTransferCalloutPress,
  onPendingTicketReturnsCalloutPress,
  ...card
}: Props) {
  const colors = calculateColorsForOrderCard(card.order);
  const accentColor = card.accentColor ?? colors.backgroundColor;
  const textColor = card.textColor ?? colors.textColor;
  const callouts = createDeprecatedOrderCardCallouts({
    order: card.order,
    backgroundColor: accentColor,
    textColor,
    ticketReturnsFeatureFlagEnabled,
    pendingTransferCalloutPress: onPendingTransferCalloutPress,
    pendingTicketReturnsCalloutPress: onPendingTicketReturnsCalloutPress,
  });

  return <DeprecatedNewOrderCard {...card} accentColor={accentColor} textColor={textColor} callouts={callouts} />;
}
