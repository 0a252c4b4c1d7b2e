import { type LucideIcon, SquareArrowRightExit, Undo2 } from 'lucide-react-native';
import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { AccountOrder, OrderTicket } from '@/features/order-data/AccountOrder';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { calculateColorsForOrderCard } from './calculateColorsForOrderCard';
import { OldVexoOrderLikeCardMultipleTickets } from './card/OldVexoOrderLikeCardMultipleTickets';
import { PressableLine } from './card/PressableLine';
import { getTicketCountsAndNames, getTicketsListForDisplay } from './card/ticketLabels';
import { OldVexoOrderLikeCardLeftIconAndText } from './cornerTexts';
import { DeprecatedNewOrderCard, type DeprecatedNewOrderCardProps } from './DeprecatedNewOrderCard';
import { canChangeReturns } from './usePendingTicketPresses';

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

interface CalloutOptions {
  order: AccountOrder;
  backgroundColor: string;
  textColor: string;
  ticketReturnsFeatureFlagEnabled: boolean;
  pendingTransferCalloutPress?: () => void;
  pendingTicketReturnsCalloutPress?: () => void;
}

/** The strips for the tickets that are about to leave an order; nothing when all stay. */
function createDeprecatedOrderCardCallouts({
  order: { tickets },
  backgroundColor,
  textColor,
  ...options
}: CalloutOptions) {
  const returns = tickets.filter((ticket) => ticket.isPendingReturn);
  const transfers = tickets.filter((ticket) => ticket.isPendingTransfer && !ticket.isPendingReturn);
  const others = tickets.filter((ticket) => !ticket.isPendingTransfer && !ticket.isPendingReturn);
  const showsTransfers = transfers.length > 0;
  const showsReturns = options.ticketReturnsFeatureFlagEnabled && returns.length > 0;
  if (!showsTransfers && !showsReturns) return undefined;

  return (
    <View style={{ backgroundColor }}>
      {showsTransfers && (
        <DeprecatedTicketsAndTextOrderCardCallout
          leftIcon={SquareArrowRightExit}
          leftText={`${pluralize('Transfer', transfers.length)} pending`}
          tickets={transfers}
          textColor={textColor}
          onPress={options.pendingTransferCalloutPress}
        />
      )}
      {showsTransfers && showsReturns && <CalloutDivider textColor={textColor} />}
      {showsReturns && (
        <DeprecatedTicketsAndTextOrderCardCallout
          leftIcon={Undo2}
          leftText={`${pluralize('Return', returns.length)} pending`}
          tickets={returns}
          textColor={textColor}
          onPress={options.pendingTicketReturnsCalloutPress}
          disabled={!canChangeReturns(returns, others)}
        />
      )}
    </View>
  );
}

const CalloutDivider = ({ textColor }: { textColor: string }) => (
  <View style={{ height: 1, marginHorizontal: Spacing.XL, backgroundColor: toRGBA(textColor, 0.1) }} />
);

interface CalloutProps {
  leftIcon: LucideIcon;
  leftText: string;
  tickets: OrderTicket[];
  textColor: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** A strip under a card that says what happens to some of its tickets. */
const DeprecatedTicketsAndTextOrderCardCallout = ({
  leftIcon: Icon,
  leftText,
  tickets,
  textColor,
  ...press
}: CalloutProps) => (
  <PressableLine {...press} className="min-h-11 flex-row items-center gap-3 px-3 py-2">
    <OldVexoOrderLikeCardLeftIconAndText
      icon={<Icon size={16} color={textColor} />}
      text={leftText}
      textColor={textColor}
    />
    <View className="flex-1">
      <OldVexoOrderLikeCardMultipleTickets
        tickets={getTicketsListForDisplay(getTicketCountsAndNames(tickets))}
        textColor={textColor}
      />
    </View>
  </PressableLine>
);
