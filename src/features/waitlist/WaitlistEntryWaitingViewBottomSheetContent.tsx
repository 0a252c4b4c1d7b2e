import { Info } from 'lucide-react-native';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { computeTicketIncrementValues } from '@/domain/tickets/ticketQuantity';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { alert } from '@/platform/dialogs/alert';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OldWaitlistCard } from './OldWaitlistCard';
import { WaitlistQuantityUpdateView } from './sheets/WaitlistQuantityUpdateView';
import { useLeaveWaitlist, useUpdateWaitlistEntry } from './waitlistEntries';

interface Props {
  title?: string;
  waitlistEntry?: WaitlistEntry;
  dismissBottomSheet: () => void;
  onUpdateWaitlistEntry: () => void;
  onLeaveWaitlist: () => void;
}

/** The sheet of somebody who waits: another number of tickets, or no longer. */
export function WaitlistEntryWaitingViewBottomSheetContent({
  title = "You're on the Waitlist",
  waitlistEntry,
  dismissBottomSheet,
  onUpdateWaitlistEntry,
  onLeaveWaitlist,
}: Props) {
  const navigateToEvent = useNavigateToEvent();
  const { showFailure } = useToast();
  const onError = (error: unknown) => showFailure(error);
  const leaving = useLeaveWaitlist({ onError });
  const update = useUpdateWaitlistEntry({ onError });

  return (
    <View className="mt-2 gap-4">
      <Text role="heading" className="text-center font-sans-medium text-base" allowFontScaling={false}>
        {title}
      </Text>
      {waitlistEntry && (
        <WaitlistEntryWaitingView
          waitlistEntry={waitlistEntry}
          buttonLoading={leaving.isPending || update.isPending}
          onViewEventPressed={() => {
            dismissBottomSheet();
            navigateToEvent({ url: waitlistEntry.contextInfo.eventUrl });
          }}
          // TanStack Query drops these callbacks with the sheet: a late answer must not close the next entry's.
          onLeaveWaitlistPressed={() =>
            leaving.mutate({ waitlistEntryId: waitlistEntry.uniqueId }, { onSuccess: () => onLeaveWaitlist() })
          }
          onUpdateWaitlistQuantity={(requestedQuantity) =>
            update.mutate(
              { waitlistEntryId: waitlistEntry.uniqueId, requestedQuantity },
              { onSuccess: () => onUpdateWaitlistEntry() },
            )
          }
          onCancelPressed={dismissBottomSheet}
        />
      )}
    </View>
  );
}

interface ViewProps {
  waitlistEntry: WaitlistEntry;
  buttonLoading: boolean;
  onViewEventPressed: () => void;
  onLeaveWaitlistPressed: () => void;
  onUpdateWaitlistQuantity: (quantity: number) => void;
  onCancelPressed: () => void;
}

/** One button saves a changed quantity, and otherwise leaves the waitlist. */
function WaitlistEntryWaitingView({ waitlistEntry, buttonLoading, ...presses }: ViewProps) {
  const { quantityRequested, numberOfTicketsPurchasedByUser, contextInfo } = waitlistEntry;
  const { sellInMultiples = false, minsToAcceptOffer, ...settings } = contextInfo.eventSettings;
  const limits = { ...settings, sellInMultiples, ticketsPurchasedByUser: numberOfTicketsPurchasedByUser };
  const { startingValue } = computeTicketIncrementValues({
    ...limits,
    startingValue: quantityRequested,
    defaultPurchaseMin: 1,
  });
  const { control } = useForm({ mode: 'onChange', defaultValues: { quantity: startingValue } });
  const quantity = useWatch({ control, name: 'quantity' });
  const isUnchanged = quantity === startingValue;

  return (
    <View>
      <OldWaitlistCard waitlistEntry={waitlistEntry} height={152} cutoutColor={Colors.black} />
      <ViewEventInfoAndText onPress={presses.onViewEventPressed} />
      <WaitlistQuantityUpdateView
        ticketName={contextInfo.ticketName}
        minsToAcceptOffer={minsToAcceptOffer}
        limits={limits}
        initialQuantityDisplay={startingValue}
        control={control}
        mainButtonText={isUnchanged ? 'Leave Waitlist' : 'Update Waitlist Order'}
        mainButtonLoading={buttonLoading}
        disableMainButtonWhenPurchaseLimitReached={false}
        cancelButtonText="Cancel"
        onConfirm={() =>
          isUnchanged
            ? showLeaveWaitlistAlert(presses.onLeaveWaitlistPressed)
            : presses.onUpdateWaitlistQuantity(quantity)
        }
        onCancel={presses.onCancelPressed}
      />
    </View>
  );
}

const ViewEventInfoAndText = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    className="min-h-11 flex-row items-center gap-1.5 self-center px-4 active:opacity-70"
  >
    <Info size={16} color={Colors.white} />
    <Text className="font-sans-medium text-xs">View Event</Text>
  </Pressable>
);

const showLeaveWaitlistAlert = (onLeave: () => void) =>
  alert('Leave the waitlist?', 'You’ll give up your place in the queue and miss out on ticket offers.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Leave', onPress: onLeave },
  ]);
