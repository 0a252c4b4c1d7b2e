/*
 * Lets a sender pick tickets of one order and hands their ids to the recipient step; nothing is
 * sent yet. The order is loaded by the id in the route, and `useTicketChoice` checks the choice
 * against it on each render. The list, the button and the next route all use that checked choice,
 * not the raw clicks.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { pluralize } from '@/domain/text';
import type { OrderTicket } from '@/features/order-data/AccountOrder';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToAddRecipient } from '@/shell/navigation/go/orders';
import { useTransferTicketsParams } from '@/shell/navigation/params/transferSteps';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TransferScreenPageLayout } from './frame/TransferScreenPageLayout';
import { useSendersOrder } from './frame/useSendersOrder';
import { TransferrableTicketsList } from './sending/TransferrableTicketsList';

/** The first step of sending tickets: which ones. */
export const TransferTicketsPage = () => (
  <RequireAccount>
    <SelectTickets />
  </RequireAccount>
);

/**
 * Apart from the page component so that its hooks run inside `RequireAccount` and not beside it.
 */
function SelectTickets() {
  const { orderId, eventStartUtc } = useTransferTicketsParams();
  const { trackTransferTicketsSelectScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackTransferTicketsSelectScreenView });
  const navigateToAddRecipient = useNavigateToAddRecipient();
  const { order, isLoading, failure, refetch } = useSendersOrder(orderId);
  const { itemIds, toggle } = useTicketChoice(order?.tickets);
  // The total is 0 until the order has loaded, but it can't travel on like that: without tickets
  // nothing is chosen and the button is disabled.
  const page = { orderId, eventStartUtc, numTicketsTotal: order?.tickets.length ?? 0 };
  // Falls back to 1, so the title is in the singular while the order loads.
  const tickets = pluralize('ticket', order?.tickets.length ?? 1);

  // The order of the checks matters: a missing order means "not found" only once neither a failure
  // nor loading explains it.
  function body() {
    if (failure) return <LoadFailure {...failure} />;
    if (isLoading) return <ActivityIndicator size="small" color={Colors.white} />;
    if (!order) return <LoadFailure subtitle="We couldn't find that order." onRetry={refetch} />;
    return (
      <TransferrableTicketsList
        tickets={order.tickets}
        transfers={order.transfers.from}
        selectedTicketIds={itemIds}
        onSelectTicket={toggle}
      />
    );
  }

  return (
    <TransferScreenPageLayout
      progress={0.33}
      title={{ header: `Select your ${tickets}`, subHeader: `Which ${tickets} are you sending?` }}
      Body={body()}
      buttonConfig={{
        text: 'Continue',
        isDisabled: !itemIds.length,
        loading: false,
        onPress: () => navigateToAddRecipient({ ...page, itemIds }),
        mixpanelConfig: { page: ['Select tickets', page], action: { numTicketsSelected: itemIds.length } },
      }}
    />
  );
}

/** The tickets to send, in the order in which they were chosen. An only one is chosen until the user says otherwise. */
function useTicketChoice(tickets: OrderTicket[] = []) {
  // Undefined means that the user hasn't chosen yet, an empty list that they have deselected
  // everything. Were both an empty list, an only ticket could not stay deselected.
  const [chosen, setChosen] = useState<string[]>();
  const sendable = tickets.filter(({ isTransferable }) => isTransferable).map(({ id }) => id);
  // One sendable ticket 'a' gives ['a']; with 'a' and 'b' nothing is preselected.
  const preselected = sendable.length === 1 ? sendable : [];
  // A chosen ticket may have been sent or scanned since.
  const itemIds = chosen?.filter((id) => sendable.includes(id)) ?? preselected;
  return {
    itemIds,
    // Starts from `itemIds`, not from `chosen`, so the first toggle takes the preselection into
    // account: with 'a' preselected, toggling 'a' stores an empty list. New ids go to the end, so
    // ['b'] becomes ['b', 'a'], and ids that can't be sent any more drop out of the state here.
    toggle: (id: string) =>
      setChosen(itemIds.includes(id) ? itemIds.filter((other) => other !== id) : [...itemIds, id]),
  };
}
