import { SquareArrowRightExit, Undo2 } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/shell/text/plural';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { calculateColorsForOrderCard } from '../calculateColorsForOrderCard';
import { canChangeReturns } from '../canChangeReturns';
import { DeprecatedNewOrderCard, type DeprecatedNewOrderCardProps } from './DeprecatedNewOrderCard';
import { DeprecatedTicketsAndTextOrderCardCallout } from './DeprecatedTicketsAndTextOrderCardCallout';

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
  const { tickets } = card.order;
  const colors = calculateColorsForOrderCard(card.order);
  const accentColor = card.accentColor ?? colors.backgroundColor;
  const textColor = card.textColor ?? colors.textColor;

  const returns = tickets.filter((ticket) => ticket.isPendingReturn);
  const transfers = tickets.filter((ticket) => ticket.isPendingTransfer && !ticket.isPendingReturn);
  const others = tickets.filter((ticket) => !ticket.isPendingTransfer && !ticket.isPendingReturn);
  const showsReturns = ticketReturnsFeatureFlagEnabled && returns.length > 0;

  const callouts = (showsReturns || transfers.length > 0) && (
    <View style={{ backgroundColor: accentColor }}>
      {transfers.length > 0 && (
        <DeprecatedTicketsAndTextOrderCardCallout
          icon={SquareArrowRightExit}
          text={`${pluralize('Transfer', transfers.length)} pending`}
          tickets={transfers}
          textColor={textColor}
          onPress={onPendingTransferCalloutPress}
        />
      )}
      {showsReturns && transfers.length > 0 && (
        <View style={[styles.divider, { backgroundColor: toRGBA(textColor, 0.1) }]} />
      )}
      {showsReturns && (
        <DeprecatedTicketsAndTextOrderCardCallout
          icon={Undo2}
          text={`${pluralize('Return', returns.length)} pending`}
          tickets={returns}
          textColor={textColor}
          onPress={onPendingTicketReturnsCalloutPress}
          disabled={!canChangeReturns(returns, others)}
        />
      )}
    </View>
  );

  return <DeprecatedNewOrderCard {...card} accentColor={accentColor} textColor={textColor} callouts={callouts} />;
}

const styles = StyleSheet.create({ divider: { height: 1, marginHorizontal: Spacing.XL } });
