/*
 * Shows the state of one transfer that the user has sent and lets a pending one be cancelled. The
 * transfer isn't fetched by itself but looked up in the sender's order, so whatever refreshes the
 * order refreshes the heading, the card and the buttons as well. Cancelling happens in a modal,
 * and closing that modal fetches the order again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalize } from '@/domain/text';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useViewTransferParams } from '@/shell/navigation/params/orders';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { CardSpace } from './cards/CardSpace';
import { OldOrderCard } from './cards/OldOrderCard';
import { transferCallout } from './cards/TransferInfoOverlay';
import { TicketTransferHeader } from './frame/TicketTransferHeader';
import { TransferScreenPageLayout } from './frame/TransferScreenPageLayout';
import { useSendersOrder } from './frame/useSendersOrder';
import { HelpText } from './status/HelpText';
import { ButtonPair, ViewTicketTransferModal } from './status/ViewTicketTransferModal';

/** What has become of tickets that were sent, and the way to take them back. */
export const ViewTransfer = () => (
  <RequireAccount>
    <TransferStatus />
  </RequireAccount>
);

function TransferStatus() {
  const { orderId, transferId } = useViewTransferParams();
  const { trackViewTransferScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackViewTransferScreenView });
  const { safeGoBack } = useSafeGoBack();
  // Only the wish to see the modal; it is rendered when the transfer is known too.
  const [isOpen, setIsOpen] = useState(false);
  // `isFetching` also covers a refetch behind an order that is already cached, which the check for
  // a missing transfer relies on.
  const { order, isFetching, failure, refetch } = useSendersOrder(orderId);
  // Undefined both while there is no order and when the order doesn't list this id. `isLoading`
  // tells the two apart.
  const transfer = order?.transfers.from.find(({ _id }) => _id === transferId);
  // The order in the cache may be older than the transfer, so a missing one is waited for.
  const isLoading = isFetching && !transfer;

  // Counts the tickets of the transfer, not of the order: if two of five were sent, the card says
  // two. The QR code is hidden on this card.
  const card = order && transfer && (
    <CardSpace>
      {(height) => (
        <OldOrderCard
          order={order}
          height={height}
          hideQrCode
          totalItemsOverride={transfer.items.length}
          cutoutColor={GlobalColors.background}
          callout={transferCallout({
            order,
            recipient: transfer.recipientAccountData.accountIdentifier,
            transferItemIds: transfer.items,
          })}
        />
      )}
    </CardSpace>
  );

  // A failure comes first, even when a cached order could still fill the card. While loading,
  // `card` is undefined and the body stays empty under the "Loading..." heading. The last line is
  // reached only when fetching has ended without the transfer, hence the retry.
  function body() {
    if (failure) return <LoadFailure {...failure} />;
    if (card || isLoading) return card;
    return <LoadFailure subtitle="We couldn't find that transfer." onRetry={refetch} />;
  }

  // Fetches after any closing, whether or not the transfer was cancelled, as the modal doesn't
  // report which it was. Without this the page would go on offering to cancel from the older
  // order.
  function closeSheet() {
    setIsOpen(false);
    void refetch();
  }

  // Unlike the sending steps, this page gives the layout its own elements for the title and the
  // buttons. Cancelling is offered for the status 'pending' alone; with any other, or with no
  // transfer, only Back remains.
  return (
    <>
      <TransferScreenPageLayout
        step={0}
        totalSteps={2}
        title={
          <View style={styles.title}>
            <TicketTransferHeader title={isLoading ? 'Loading...' : 'Status'} color={Colors.grey} />
            {!isLoading && (
              <TicketTransferHeader title={`${capitalize(transfer?.status)} Transfer`} color={Colors.primary} />
            )}
          </View>
        }
        Body={body()}
        buttonConfig={
          <View style={styles.footer}>
            {transfer && <HelpText transfer={transfer} />}
            <ButtonPair
              left={{ children: 'Back', variant: 'light', onPress: safeGoBack }}
              right={
                transfer?.status === 'pending'
                  ? { children: 'Cancel Transfer', onPress: () => setIsOpen(true) }
                  : undefined
              }
            />
          </View>
        }
      />
      {isOpen && transfer && <ViewTicketTransferModal transferDoc={transfer} onClose={closeSheet} />}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, justifyContent: 'center' },
  footer: { gap: Spacing.XL, paddingBottom: Spacing.M },
});
