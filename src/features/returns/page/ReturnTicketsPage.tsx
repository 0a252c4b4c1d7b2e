import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { showCancelTicketReturnsAlert } from '@/features/waitlist/showCancelTicketReturnsAlert';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { OnboardingProgressBar } from '@/ui/controls/progress/OnboardingProgressBar';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/layout/LoadFailure';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Colors } from '@/ui/foundation/tokens/colors';
import { ReturnTicketsPageContent } from './ReturnTicketsPageContent';
import { ReturnTicketsSuccessContent } from './ReturnTicketsSuccessContent';
import { isWaitingReturn } from './returnChoices';
import { useReturnTickets, useUpdateReturnedTickets } from './useReturnTickets';

interface Props {
  /** Absent while it loads, or when that has failed. */
  order?: AccountOrder;
  failure?: LoadFailureProps;
}

/** Two steps: choosing the tickets, and the word that they are on the waitlist. */
export function ReturnTicketsPage({ order, failure }: Props) {
  const [ticketIdsReturned, setTicketIdsReturned] = useState<string[]>();
  const { safeGoBack } = useSafeGoBack();
  const { showFailure } = useToast();
  const onError = (error: unknown) => showFailure(error);
  const returning = useReturnTickets({ onError });
  const updating = useUpdateReturnedTickets({ onError });
  const isUpdating = !!order?.tickets.some(({ isPendingReturn }) => isPendingReturn);

  function initiateReturnTickets({ id: orderId, tickets }: AccountOrder, ticketIds: string[]) {
    const change = { orderId, ticketIds };
    if (ticketIds.length) {
      const { mutate } = isUpdating ? updating : returning;
      return mutate(change, { onSuccess: () => setTicketIdsReturned(ticketIds) });
    }
    const waiting = tickets.filter(isWaitingReturn).length;
    if (!waiting) return safeGoBack();
    showCancelTicketReturnsAlert({
      multipleTickets: waiting > 1,
      onConfirm: () => updating.mutate(change, { onSuccess: safeGoBack }),
    });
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

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { backgroundColor: Colors.black } });
