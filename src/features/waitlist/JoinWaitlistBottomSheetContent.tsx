import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import type { RouterOutputs } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useJoinWaitlist } from './useJoinWaitlist';
import { WaitlistEntrySummary } from './WaitlistEntrySummary';
import { WaitlistQuantityUpdateView } from './WaitlistQuantityUpdateView';

type EventTicket = RouterOutputs['events']['getEventTickets']['ticketGroups'][number]['tickets'][number];

interface Props {
  ticket?: EventTicket;
  eventId: string;
  /** The viewer's place in this queue. */
  waitlistEntry?: WaitlistEntry;
  ticketsPurchasedByUser?: number;
  onWaitlistJoined: (entry: WaitlistEntry) => void;
  onAlreadyJoinedWaitlistMainButtonPressed: () => void;
  alreadyJoinedMainButtonText?: string;
  dismissBottomSheet: () => void;
}

/** For a ticket type that is sold out: joining its waitlist, and then the proof of it. */
export function JoinWaitlistBottomSheetContent({
  ticket,
  eventId,
  waitlistEntry,
  ticketsPurchasedByUser = 0,
  onWaitlistJoined,
  onAlreadyJoinedWaitlistMainButtonPressed,
  alreadyJoinedMainButtonText = 'Manage my orders',
  dismissBottomSheet,
}: Props) {
  const { control, getValues } = useForm({ defaultValues: { quantity: 1 } });
  const { showFailure } = useToast();
  const { mutate: joinWaitlist, isPending } = useJoinWaitlist({
    onSuccess: (joined) => onWaitlistJoined(joined.waitlistEntry),
    onError: (error) => showFailure(error, 'Failed to Join Waitlist'),
  });

  if (waitlistEntry) {
    const { quantityRequested, contextInfo } = waitlistEntry;
    return (
      <View className="mt-2 gap-4">
        <WaitlistEntrySummary contextInfo={contextInfo}>
          <Text variant="muted" className="text-center">
            {quantityRequested}x {contextInfo.ticketName}
          </Text>
        </WaitlistEntrySummary>
        <Button className="rounded-full" onPress={onAlreadyJoinedWaitlistMainButtonPressed}>
          {alreadyJoinedMainButtonText}
        </Button>
        <Button variant="ghost" onPress={dismissBottomSheet}>
          Close
        </Button>
      </View>
    );
  }

  const settings = ticket?.waitlistMetadata;
  if (!ticket || !settings) return null;
  return (
    <WaitlistQuantityUpdateView
      ticketName={ticket.name}
      minsToAcceptOffer={settings.minsToAcceptOffer}
      limits={{ ...ticket, maxTicketsPerUser: settings.maxTicketsPerUser, ticketsPurchasedByUser }}
      control={control}
      mainButtonText="Join waitlist"
      mainButtonLoading={isPending}
      mainButtonNeedsQuantity
      cancelButtonText="Cancel"
      onConfirm={() => joinWaitlist({ eventId, ticketTypeId: ticket.id, quantityRequested: getValues('quantity') })}
      onCancel={dismissBottomSheet}
    />
  );
}
