import { Info } from 'lucide-react-native';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { computeTicketIncrementValues } from '@/domain';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { useNavigateToEvent } from '@/shell/navigation/go/useNavigateToEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Icon } from '@/ui/foundation/text/Icon';
import { Text } from '@/ui/foundation/text/Text';
import { showLeaveWaitlistAlert } from './showLeaveWaitlistAlert';
import { useUpdateWaitlistEntry } from './useUpdateWaitlistEntry';
import { WaitlistEntrySummary } from './WaitlistEntrySummary';
import { WaitlistQuantityUpdateView } from './WaitlistQuantityUpdateView';

interface Props {
  waitlistEntry: WaitlistEntry;
  dismissBottomSheet: () => void;
  onUpdateWaitlistEntry: () => void;
  onLeaveWaitlist: () => void;
}

/** For somebody who waits: another number of tickets, or no longer. */
export function WaitlistEntryWaitingViewBottomSheetContent({ waitlistEntry, dismissBottomSheet, ...done }: Props) {
  const { uniqueId: waitlistEntryId, quantityRequested, numberOfTicketsPurchasedByUser, contextInfo } = waitlistEntry;
  const { sellInMultiples = false, ...settings } = contextInfo.eventSettings;
  const limits = { ...settings, sellInMultiples, ticketsPurchasedByUser: numberOfTicketsPurchasedByUser };
  const { startingValue } = computeTicketIncrementValues({
    ...limits,
    startingValue: quantityRequested,
    defaultPurchaseMin: 1,
  });
  const { control } = useForm({ defaultValues: { quantity: startingValue } });
  const quantity = useWatch({ control, name: 'quantity' });
  const isUnchanged = quantity === startingValue;

  const navigateToEvent = useNavigateToEvent();
  const { showFailure } = useToast();
  const { mutate, isPending } = useUpdateWaitlistEntry({
    onSuccess: (_, { status }) => (status ? done.onLeaveWaitlist() : done.onUpdateWaitlistEntry()),
    onError: (error) => showFailure(error, 'Error'),
  });

  return (
    <View className="mt-2 gap-4">
      <WaitlistEntrySummary contextInfo={contextInfo} />
      <Button
        variant="ghost"
        onPress={() => {
          dismissBottomSheet();
          navigateToEvent({ url: contextInfo.eventUrl });
        }}
      >
        <Icon as={Info} size={16} />
        <Text>View Event</Text>
      </Button>
      <WaitlistQuantityUpdateView
        ticketName={contextInfo.ticketName}
        minsToAcceptOffer={settings.minsToAcceptOffer}
        limits={limits}
        control={control}
        mainButtonText={isUnchanged ? 'Leave Waitlist' : 'Update Waitlist Order'}
        mainButtonLoading={isPending}
        mainButtonNeedsQuantity={!isUnchanged}
        cancelButtonText="Cancel"
        onConfirm={() =>
          isUnchanged
            ? showLeaveWaitlistAlert(() => mutate({ waitlistEntryId, status: 'cancelled' }))
            : mutate({ waitlistEntryId, requestedQuantity: quantity })
        }
        onCancel={dismissBottomSheet}
      />
    </View>
  );
}
