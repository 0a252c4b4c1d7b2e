/*
 * Turns a typed phone number into a recipient, who either has an account or needs an invite, and
 * carries them to the confirmation together with the chosen tickets. The form holds just the
 * number; each change goes through `useWatch` into `useRecipient`. That hook gives back a
 * candidate to show and, once selected, the recipient that the button needs.
 */
import { useForm, useWatch } from 'react-hook-form';
import { ActivityIndicator, Keyboard, ScrollView } from 'react-native';
import { pluralize } from '@/domain/text';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToConfirmTransfer } from '@/shell/navigation/go/orders';
import { useAddRecipientParams } from '@/shell/navigation/params/transferSteps';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { TransferScreenPageLayout } from './frame/TransferScreenPageLayout';
import { RecipientField, type RecipientForm } from './sending/RecipientField';
import { RecipientResult } from './sending/RecipientResult';
import { useRecipient } from './sending/useRecipient';

/** The second step of sending tickets: to whom. */
export const TransferTicketsPageAddRecipient = () => (
  <RequireAccount>
    <AddRecipient />
  </RequireAccount>
);

function AddRecipient() {
  // What the first step settled. It is spread whole into the next route, so a parameter added
  // there travels on without a change here.
  const chosen = useAddRecipientParams();
  const { trackTransferTicketsAddRecipientScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackTransferTicketsAddRecipientScreenView });
  const navigateToConfirmTransfer = useNavigateToConfirmTransfer();
  // With a default the watched number is a string from the first render on, not undefined.
  const { control, setValue } = useForm<RecipientForm>({ defaultValues: { phoneNumber: '' } });
  // `candidate` is what the list shows, `recipient` what has been selected. The result counts as
  // selected as soon as there is a recipient.
  const { candidate, recipient, isFetching, failure, isSettled, select } = useRecipient(
    useWatch({ control, name: 'phoneNumber' }),
  );
  const { orderId, eventStartUtc } = chosen;
  const count = chosen.itemIds.length;
  const tickets = pluralize('ticket', count);

  // The two kinds of recipient make two shapes of route: an invite carries a phone number, an
  // account its id and name. The flag travels as the text 'true' or 'false', and the confirmation
  // compares it as text, so a boolean would match neither.
  function proceed() {
    // The button is disabled without a recipient; this check also narrows the type for the lines
    // below.
    if (!recipient) return;
    navigateToConfirmTransfer(
      recipient.needsInvite
        ? { ...chosen, needsInvite: 'true', phoneNumber: recipient.phoneNumber }
        : { ...chosen, needsInvite: 'false', accountId: recipient._id, name: recipient.name },
    );
  }

  // A recipient alone doesn't enable the button, `isSettled` has to hold too. Going back stays
  // possible during a lookup, since leaving then loses nothing but the search. In the subheader
  // the third argument of `pluralize` is the plural: one ticket reads "Share your ticket easily",
  // two read "Share tickets easily".
  return (
    <TransferScreenPageLayout
      progress={0.66}
      title={{
        header: `Share your ${tickets}`,
        subHeader: `Share ${pluralize('your ticket', count, 'tickets')} easily. Enter their number and we'll handle the invite.`,
      }}
      Body={
        <>
          {/* With `keyboardDismissMode` a browser takes a result that comes or goes for a scroll, and typing stops. */}
          <ScrollView
            onScrollBeginDrag={Keyboard.dismiss}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ gap: Spacing.L }}
          >
            <RecipientField control={control} setValue={setValue} orderId={orderId} />
            {isFetching && <ActivityIndicator size="small" color={Colors.white} />}
            {failure && <LoadFailure {...failure} />}
            {candidate && <RecipientResult item={candidate} isSelected={!!recipient} onSelectRecipient={select} />}
          </ScrollView>
          {recipient?.needsInvite && (
            <Paragraph variants={['center', 'small', 'grey']} allowOrphanWords={false}>
              We'll send an invite to {recipient.phoneNumber} to accept the {tickets}
            </Paragraph>
          )}
        </>
      }
      buttonConfig={{
        text: 'Continue',
        isDisabled: !recipient || !isSettled,
        loading: isFetching,
        allowBackWhileLoading: true,
        onPress: proceed,
        mixpanelConfig: {
          page: ['Add recipient', { orderId, eventStartUtc, numTicketsTotal: count }],
          action: {
            numTicketsSelected: count,
            recipient: recipient?.needsInvite ? recipient.phoneNumber : recipient?.name,
            recipientNeedsInvite: recipient?.needsInvite,
          },
        },
      }}
    />
  );
}
