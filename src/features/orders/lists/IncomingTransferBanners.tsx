import { View, type ViewStyle } from 'react-native';
import type { TicketTransfer } from '@/features/order-data/ticketTransfers';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/layout/LoadFailure';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ActionSheet } from '../sheet/ActionSheet';
import { useGenerateIncomingTransferAction } from './useGenerateIncomingTransferAction';

export type IncomingTransfers = { transfers?: TicketTransfer[]; failure?: LoadFailureProps };

/** The head of the upcoming list: the tickets that others have sent. */
export function IncomingTransferBanners({ transfers, failure, style }: IncomingTransfers & { style: ViewStyle }) {
  const { actions = [] } = useGenerateIncomingTransferAction(transfers);
  return (
    <View style={[style, { marginBottom: Spacing.M }]}>
      {failure && <LoadFailure {...failure} />}
      {actions.length > 0 && <ActionSheet actions={actions} wrapperStyles={{ gap: Spacing.S }} />}
    </View>
  );
}
