import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountCard, NoAssociatedAccountCard } from '@/features/org-orders/AccountCard';
import { OrderTransferredCallout, TicketsSentCallout } from '@/features/org-orders/TransferCallouts';
import { type StaffOrder, useGetOrderAndAccountData } from '@/features/org-orders/useGetOrderAndAccountData';
import { explainFailure } from '@/services/api/errors';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ResultPanel, ScanPrompt } from './bodyStates';
import { OrderNumberAndShowScannedTickets } from './OrderNumberAndShowScannedTickets';
import { type CheckInProps, TicketSelector } from './TicketSelector';

const POLL_MS = 5000;

interface Props extends CheckInProps {
  orderId?: string;
  eventId: string;
  scanning: boolean;
  errorMsg: string | null;
  unansweredTicketIds: string[];
  onGetOrderError: (error: { message?: string }) => void;
  onOpenOrder: (orderId: string) => void;
  onOpenTransferredOrder: (orderId: string) => void;
}

/** Lies over the camera: the frame while it looks for a code, then the order behind that code. */
export function ScannerBody({
  orderId = '',
  eventId,
  scanning,
  errorMsg,
  unansweredTicketIds,
  onGetOrderError,
  onOpenOrder,
  onOpenTransferredOrder,
  ...checkIn
}: Props) {
  const [showingScannedTickets, setShowingScannedTickets] = useState(false);
  const isWanted = !!orderId && !scanning && !errorMsg;
  const data = useScannedOrder({ orderId, eventId }, { enabled: isWanted, onError: onGetOrderError });
  if (!data) return <ScanPrompt message={errorMsg} isBusy={isWanted} />;

  const { account } = data;
  const order = withoutVerdicts(data.order, unansweredTicketIds);
  return (
    <ResultPanel>
      <TicketSelector {...checkIn} order={order} showingScannedTickets={showingScannedTickets}>
        <View style={styles.heading}>
          {account ? <AccountCard account={account} /> : <NoAssociatedAccountCard />}
          <OrderNumberAndShowScannedTickets
            order={order}
            onOpenOrder={onOpenOrder}
            showingScannedTickets={showingScannedTickets}
            showScannedTicketsHandler={() => setShowingScannedTickets(!showingScannedTickets)}
            numberOfScannedTickets={order.items.filter(({ scanned }) => scanned).length}
          />
          {order.fromTransferDocId && (
            <OrderTransferredCallout fromTransferId={order.fromTransferDocId} onPress={onOpenTransferredOrder} />
          )}
          <TicketsSentCallout transferredTickets={order.transferredTickets} onPress={onOpenTransferredOrder} />
        </View>
      </TicketSelector>
    </ResultPanel>
  );
}

/** Only the answer to a check-in tells which door has let a guest in: until it comes, a poll must not call them used. */
const withoutVerdicts = (order: StaffOrder, unansweredTicketIds: string[]): StaffOrder => ({
  ...order,
  items: order.items.map((item) =>
    unansweredTicketIds.includes(item._id) ? { ...item, scanned: false, scannedAt: undefined } : item,
  ),
});

/** Another door may check in a part of the order while it shows. */
const mayChange = ({ items }: StaffOrder) => items.length > 1 && items.some(({ scanned }) => !scanned);

/** Only a first lookup that fails is reported: a failed poll leaves the order on the screen. */
function useScannedOrder(
  input: { orderId: string; eventId: string },
  { enabled, onError }: { enabled: boolean; onError: Props['onGetOrderError'] },
) {
  const mayPoll = useIsAppActive();
  const { data, error } = useGetOrderAndAccountData(input, {
    enabled,
    retry: false,
    refetchInterval: ({ state }) => (mayPoll && state.data && mayChange(state.data.order) ? POLL_MS : false),
  });

  const isOfThisEvent = data?.order.eventId === input.eventId;
  const failure = data ? !isOfThisEvent && 'Order does not belong to this event' : error && explainFailure(error);
  const report = useEffectEvent(onError);
  useEffect(() => {
    if (enabled && failure) report({ message: failure });
  }, [enabled, failure]);

  return enabled && isOfThisEvent ? data : undefined;
}

const styles = StyleSheet.create({ heading: { gap: Spacing.S, paddingBottom: Spacing.S } });
