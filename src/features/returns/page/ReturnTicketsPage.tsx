import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { alert } from '@/platform/dialogs/alert';
import { demandSuccess } from '@/services/api/demandSuccess';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { OnboardingProgressBar } from '@/ui/controls/progress/OnboardingProgressBar';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Colors } from '@/ui/foundation/tokens/colors';
import { ReturnTicketsPageContent } from './ReturnTicketsPageContent';
import { ReturnTicketsSuccessContent } from './ReturnTicketsSuccessContent';
import { isWaitingReturn } from './returnChoices';

interface Props {
  /** Absent while it loads, or when that has failed. */
  order?: AccountOrder;
  failure?: LoadFailureProps;
}

/** A ticket can be offered to somebody while its holder decides to keep it. */
const ALREADY_OFFERED = {
  type: 'warning',
  title: 'A ticket could not be taken back',
  subtitle: 'It is on offer to somebody on the waitlist. It stays yours unless they claim it.',
} as const;

/** The page may have lain open since. */
const SOLD = {
  ...ALREADY_OFFERED,
  subtitle: 'Somebody on the waitlist has claimed it, so it is no longer yours.',
} as const;

/** Two steps: choosing the tickets, and the word that they are on the waitlist. */
export function ReturnTicketsPage({ order, failure }: Props) {
  const [ticketIdsReturned, setTicketIdsReturned] = useState<string[]>();
  const { safeGoBack } = useSafeGoBack();
  const navigation = useNavigation();
  const { showFailure, showToast, hideErrorToast } = useToast();
  const options = { onSuccess: demandSuccess, onError: (error: unknown) => void showFailure(error) };
  const returning = useWrite(trpc.waitlist.returnTickets.mutationOptions(options), RETURN);
  const updating = useWrite(trpc.waitlist.updateReturnedTickets.mutationOptions(options), RETURN);
  const isUpdating = !!order?.tickets.some(({ isPendingReturn }) => isPendingReturn);

  function initiateReturnTickets({ id: orderId, tickets }: AccountOrder, ticketIds: string[]) {
    const kept = tickets.filter((ticket) => isWaitingReturn(ticket) && !ticketIds.includes(ticket.id));
    // Who takes all returns back means also those that are on offer already.
    const wanted = ticketIds.length ? kept : tickets.filter(({ isPendingReturn }) => isPendingReturn);
    async function send(onDone: () => void) {
      const { mutateAsync } = isUpdating ? updating : returning;
      const answer = await mutateAsync({ orderId, ticketIds }).catch(() => undefined); // a toast has told of the failure
      if (!answer) return;
      hideErrorToast(); // that of the other call, too
      if (navigation.isFocused()) onDone();
      else showToast({ type: 'success', title: 'Your ticket returns have been saved' });
      if (wanted.some(({ id }) => answer.soldTicketIds?.includes(id))) showToast(SOLD);
      else if (wanted.some(({ id }) => answer.offeredTicketIds?.includes(id))) showToast(ALREADY_OFFERED);
    }

    if (ticketIds.length) return send(() => setTicketIdsReturned(ticketIds));
    if (!kept.length) {
      safeGoBack();
      return showToast(ALREADY_OFFERED);
    }
    showCancelTicketReturnsAlert({ multipleTickets: kept.length > 1, onConfirm: () => send(safeGoBack) });
  }

  function content() {
    if (!order) {
      return (
        <>
          {failure ? (
            <LoadFailure {...failure} />
          ) : (
            <ActivityIndicator size="small" color={Colors.primary} style={styles.fill} />
          )}
          <Button variant="ghost" size="lg" className="mb-4" onPress={safeGoBack}>
            Cancel
          </Button>
        </>
      );
    }
    if (ticketIdsReturned) {
      return <ReturnTicketsSuccessContent order={order} ticketIdsReturned={ticketIdsReturned} onDone={safeGoBack} />;
    }
    return (
      <ReturnTicketsPageContent
        order={order}
        isUpdating={isUpdating}
        isReturningTickets={returning.isPending || updating.isPending}
        initiateReturnTickets={(ticketIds) => initiateReturnTickets(order, ticketIds)}
        onCancel={safeGoBack}
      />
    );
  }

  return (
    <VEXOSafeArea style={[styles.fill, styles.page]}>
      <OnboardingProgressBar totalSteps={2} currentStep={ticketIdsReturned ? 1 : 0} accentColor={Colors.primary} />
      {content()}
    </VEXOSafeArea>
  );
}

type Question = { multipleTickets: boolean; onConfirm: () => void };

const showCancelTicketReturnsAlert = ({ multipleTickets, onConfirm }: Question) =>
  alert(
    multipleTickets ? 'Cancel all returns?' : 'Cancel return?',
    multipleTickets
      ? 'Your selected tickets will be removed from the waitlist and kept by you.'
      : 'Your ticket will be removed from the waitlist and kept by you.',
    [
      { text: 'No', style: 'cancel' },
      { text: 'Yes', onPress: onConfirm },
    ],
  );

const RETURN = {
  // Who returns a ticket leaves its waitlist.
  changes: ['ordersChanged', 'waitlistChanged'],
  thing: ({ orderId }: { orderId: string }) => orderId,
} as const;

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { backgroundColor: Colors.black } });
