import { Info } from 'lucide-react-native';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { computeTicketIncrementValues } from '@/domain/tickets/ticketQuantity';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OldWaitlistCard } from '../OldWaitlistCard';
import { showLeaveWaitlistAlert } from './showLeaveWaitlistAlert';
import { WaitlistQuantityUpdateView } from './WaitlistQuantityUpdateView';

interface Props {
  waitlistEntry: WaitlistEntry;
  buttonLoading: boolean;
  onViewEventPressed: () => void;
  onLeaveWaitlistPressed: () => void;
  onUpdateWaitlistQuantity: (quantity: number) => void;
  onCancelPressed: () => void;
}

/** One button saves a changed quantity, and otherwise leaves the waitlist. */
export function WaitlistEntryWaitingView({ waitlistEntry, buttonLoading, ...presses }: Props) {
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
