import { View, type ViewStyle } from 'react-native';
import type { TicketTransfer } from '@/features/order-data/TicketTransfer';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ActionSheet } from '../sheet/ActionSheet';
import { useGenerateIncomingTransferAction } from './useGenerateIncomingTransferAction';

/** The head of the upcoming list: the tickets that others have sent. */
export function IncomingTransferBanners({ transfers, style }: { transfers?: TicketTransfer[]; style: ViewStyle }) {
  const { actions = [] } = useGenerateIncomingTransferAction(transfers);
  return (
    <View style={[style, { marginBottom: Spacing.M }]}>
      {actions.length > 0 && <ActionSheet actions={actions} wrapperStyles={{ gap: Spacing.S }} />}
    </View>
  );
}
