import { CircleArrowOutUpRight, CircleX, Info, Undo2 } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain/text';
import { hasEnded } from '@/features/order-data/AccountOrder';
import { showCancelRSVPAlert, useCancelRSVP } from '@/features/order-data/useCancelRSVP';
import { useNow } from '@/platform/device/useNow';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useNavigateToOrders, useNavigateToTicketTransfer } from '@/shell/navigation/go/orders';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { ActionSheetItem } from './Action';
import { actionIcon, type OrderSheetOptions, sheetEvent } from './actionParts';
import { NewTag } from './NewTag';

/** The upper actions of an order's sheet: what can be done with the tickets. */
export function usePrimaryActions(options: OrderSheetOptions): ActionSheetItem[] {
  const { order, dismissModal } = options;
  const now = useNow();
  const router = useSafeRouter();
  const { cancelRSVP, isLoading: isCancelling } = useCancelRSVP();
  const { navigateToTicketTransfer } = useNavigateToTicketTransfer();
  const { navigateToReturnTickets } = useNavigateToOrders();

  const count = order.tickets.length;
  const returnable = order.tickets.filter(({ isReturnable }) => isReturnable).length;
  const isTransferable =
    !hasEnded(order, now) &&
    order.isOrderStateBesidesTicketsTransferable !== false &&
    order.tickets.some((ticket) => ticket.isTransferable);

  const cancel = () => cancelRSVP({ eventId: order.eventId, orderId: order.id }, { onSuccess: dismissModal });

  return [
    {
      key: 'event',
      data: 'View Event',
      icon: actionIcon(Info),
      isVisible: true,
      onPress() {
        dismissModal();
        router.push(eventPath(order.url));
      },
      mixpanelParams: sheetEvent('View Event Page Clicked'),
    },
    {
      key: 'rsvp',
      data: 'Cancel RSVP',
      icon: actionIcon(CircleX),
      isVisible: options.isCancelRsvpFeatureFlagEnabled && order.isSelfCancellableRSVPOrder,
      loading: isCancelling,
      onPress: () => showCancelRSVPAlert({ onConfirm: cancel }),
    },
    {
      key: 'transfer',
      data: `Transfer ${pluralize('Ticket', count)}`,
      icon: actionIcon(CircleArrowOutUpRight),
      isVisible: isTransferable,
      onPress() {
        dismissModal();
        navigateToTicketTransfer({ orderId: order.id, eventStartUtc: Date.parse(order.startUtc) });
      },
      mixpanelParams: sheetEvent('Transfer Tickets', {
        numTicketsTotal: count,
        eventStartUtc: new Date(order.startUtc),
      }),
    },
    {
      key: 'return',
      data: `Return ${pluralize('ticket', returnable)} to waitlist`,
      icon: (
        <View style={styles.icons}>
          <NewTag />
          {actionIcon(Undo2)}
        </View>
      ),
      isVisible: options.isWaitlistTicketReturnUserFeatureFlagEnabled && returnable > 0,
      onPress() {
        dismissModal();
        navigateToReturnTickets({ orderId: order.id });
      },
    },
  ];
}

/** An event's web address leads to its page in the app. */
const eventPath = (url: string) => /\/[ef]\/.*$/.exec(url)?.[0] ?? url;

const styles = StyleSheet.create({ icons: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S } });
