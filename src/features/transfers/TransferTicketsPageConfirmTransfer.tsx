/*
 * Shows which order the tickets come from, how many go and who gets them, and sends them when the
 * button is pressed. The route brings the ticket ids and the addressee; the order for the card and
 * the name of an account are fetched by id. `useSendTickets` does the sending and calls back into
 * this page, which then moves on to the final one.
 */
import { fullName } from '@/domain/accounts/fullName';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useGetAccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToDone } from '@/shell/navigation/go/orders';
import { type AddressedTickets, useConfirmTransferParams } from '@/shell/navigation/params/transferSteps';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { haptic } from '@/ui/foundation/press/haptics';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { CardSpace } from './cards/CardSpace';
import { DeprecatedCard } from './cards/DeprecatedCard';
import { transferCallout } from './cards/TransferInfoOverlay';
import { TransferScreenPageLayout } from './frame/TransferScreenPageLayout';
import { useSendersOrder } from './frame/useSendersOrder';
import { useSendTickets } from './sending/useSendTickets';

/** The last step of sending tickets: a look at what goes to whom. */
export const TransferTicketsPageConfirmTransfer = () => (
  <RequireAccount>
    <ConfirmTransfer />
  </RequireAccount>
);

function ConfirmTransfer() {
  // `needsInvite` tells which kind of addressee this is: 'true' comes with a phone number, 'false'
  // with an account id.
  const tickets = useConfirmTransferParams();
  const { orderId, itemIds, eventStartUtc, numTicketsTotal, needsInvite } = tickets;
  const { trackTransferTicketsConfirmScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackTransferTicketsConfirmScreenView });
  const navigateToDone = useNavigateToDone();
  const { order, isLoading, failure: orderFailure } = useSendersOrder(orderId);
  // The order's failure is a default, so it shows only when the lookup of the recipient reports
  // none of its own.
  const { recipient, failure = orderFailure } = useRecipientName(tickets);
  const page = { orderId, eventStartUtc, numTicketsTotal };
  // The fallback for `recipient` is there for the type: the button is disabled as long as the
  // recipient is undefined.
  const { send, isSending } = useSendTickets(tickets, () => {
    haptic('success');
    navigateToDone({ ...page, itemIds, recipient: recipient ?? '', wasInvited: needsInvite });
  });

  // Compared with undefined and not tested for truth, so a name that is loaded but empty still
  // counts as known. The button below uses the same test.
  const card = order && recipient !== undefined && (
    <CardSpace>
      {(height) => (
        <DeprecatedCard
          order={order}
          height={height}
          totalItemsOverride={itemIds.length}
          cutoutColor={GlobalColors.background}
          callout={transferCallout({ order, recipient, transferItemIds: itemIds })}
        />
      )}
    </CardSpace>
  );

  // The button waits for the recipient's name, so nobody sends before it is known who receives. A
  // failed lookup leaves the name undefined and thereby keeps the button disabled.
  return (
    <TransferScreenPageLayout
      progress={1}
      title={{ header: 'Confirm Details', subHeader: "Review the transfer to be sure it's correct" }}
      Body={failure ? <LoadFailure {...failure} /> : card}
      buttonConfig={{
        text: "All Good, Let's Send",
        isDisabled: isLoading || recipient === undefined,
        loading: isSending,
        onPress: send,
        mixpanelConfig: {
          page: ['Confirm Transfer', page],
          action: { numTicketsSelected: itemIds.length, recipient, recipientNeedsInvite: needsInvite === 'true' },
        },
      }}
    />
  );
}

/** Who really gets the tickets. The name in the address doesn't count: a link could put a friend's beside any id. */
function useRecipientName(tickets: AddressedTickets) {
  // A hook can't be called conditionally, so for invites the query is switched off through
  // `enabled` and the id goes unused.
  const accountId = tickets.needsInvite === 'false' ? tickets.accountId : '';
  const query = useGetAccountPublicProfile({ accountId }, { enabled: tickets.needsInvite === 'false' });
  const profile = query.data?.accountPublicProfile;
  // Stays undefined until the profile has arrived, which is what holds back the card and the
  // button.
  const name = profile && fullName(profile);
  // An invited person has no account to ask for a name, so the phone number from the route is
  // shown.
  return { recipient: tickets.needsInvite === 'true' ? tickets.phoneNumber : name, failure: failureOf(query) };
}
