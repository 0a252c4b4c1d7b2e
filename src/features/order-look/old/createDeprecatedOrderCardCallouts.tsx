import { SquareArrowRightExit, Undo2 } from 'lucide-react-native';
import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { canChangeReturns } from '../card/canChangeReturns';
import { DeprecatedTicketsAndTextOrderCardCallout } from './DeprecatedTicketsAndTextOrderCardCallout';

interface Options {
  order: AccountOrder;
  backgroundColor: string;
  textColor: string;
  ticketReturnsFeatureFlagEnabled: boolean;
  pendingTransferCalloutPress?: () => void;
  pendingTicketReturnsCalloutPress?: () => void;
}

/** The strips for the tickets that are about to leave an order; nothing when all stay. */
export function createDeprecatedOrderCardCallouts({
  order: { tickets },
  backgroundColor,
  textColor,
  ...options
}: Options) {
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
