import { CircleArrowOutUpRight, Ticket } from 'lucide-react-native';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { pluralize } from '@/domain/text';
import type { TicketTransfer } from '@/features/order-data/ticketTransfers';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import type { ActionSheetItem } from '../actions/Action';
import { ActionSheet } from '../actions/ActionSheet';

export type IncomingTransfers = { transfers?: TicketTransfer[]; failure?: LoadFailureProps };

/** The head of the upcoming list: the tickets that others have sent. */
export function IncomingTransferBanners({ transfers, failure, style }: IncomingTransfers & { style: ViewStyle }) {
  const { actions = [] } = useGenerateIncomingTransferAction(transfers);
  return (
    <View style={[style, (!!failure || actions.length > 0) && { marginBottom: Spacing.M }]}>
      {failure && <LoadFailure {...failure} />}
      {actions.length > 0 && <ActionSheet actions={actions} wrapperStyles={{ gap: Spacing.S }} />}
    </View>
  );
}

/** A banner for each transfer that waits for an answer. */
function useGenerateIncomingTransferAction(transfers?: TicketTransfer[]) {
  const { updateOrdersUrlParams } = useNavigateToOrders();
  const actions = transfers?.map(
    ({ _id, items }): ActionSheetItem => ({
      key: _id,
      icon: <CircleArrowOutUpRight size={normalize(16)} color={Colors.black} />,
      data: (
        <View style={styles.body}>
          <Ticket size={16} color={Colors.black} />
          <Paragraph variants={['semibold', 'xs', 'black']} style={styles.text}>
            You've been sent {items.length} {pluralize('ticket', items.length)}! Tap to accept.
          </Paragraph>
        </View>
      ),
      onPress: () => updateOrdersUrlParams({ transfer: _id, clickedOnTicketTransferBanner: 'true' }),
      isVisible: true,
      wrapperStyles: styles.banner,
    }),
  );
  return { actions };
}

const styles = StyleSheet.create({
  banner: { backgroundColor: Colors.systemGray4 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  text: { flex: 1 },
});
