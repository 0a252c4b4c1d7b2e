import { useForm } from 'react-hook-form';
import type { SaleList, TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { AlreadyInWaitlistContent, useTextAgreement } from './sheets/AlreadyInWaitlistContent';
import { WaitlistQuantityUpdateView } from './sheets/WaitlistQuantityUpdateView';

interface Props {
  ticket?: TicketOnSale;
  eventId: string;
  groupId: string;
  /** The viewer's place in this queue. */
  waitlistEntry?: WaitlistEntry;
  ticketsPurchasedByUser?: number;
  onWaitlistJoined: (entry: WaitlistEntry) => void;
  onAlreadyJoinedWaitlistMainButtonPressed: () => void;
  alreadyJoinedMainButtonText?: string;
  dismissBottomSheet: () => void;
}

/** The sheet of a ticket type that is sold out: joining its waitlist, and then the proof of it. */
export function JoinWaitlistBottomSheetContent({
  ticket,
  eventId,
  groupId,
  waitlistEntry,
  ticketsPurchasedByUser = 0,
  onWaitlistJoined,
  onAlreadyJoinedWaitlistMainButtonPressed,
  alreadyJoinedMainButtonText = 'Manage my orders',
  dismissBottomSheet,
}: Props) {
  const { control, getValues } = useForm({ defaultValues: { quantity: 1 } });
  const agreement = useTextAgreement(groupId);
  const { showFailure } = useToast();
  const { mutate: joinWaitlist, isPending } = useJoinWaitlist({
    onSuccess: (joined) => onWaitlistJoined(joined.waitlistEntry),
    onError: (error) => showFailure(error, 'Failed to Join Waitlist'),
  });

  if (waitlistEntry) {
    return (
      <AlreadyInWaitlistContent
        waitlistEntry={waitlistEntry}
        agreement={agreement}
        mainButtonText={alreadyJoinedMainButtonText}
        onMainButtonPressed={onAlreadyJoinedWaitlistMainButtonPressed}
        dismissBottomSheet={dismissBottomSheet}
      />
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
      cancelButtonText="Cancel"
      onConfirm={() => joinWaitlist({ eventId, ticketTypeId: ticket.id, quantityRequested: getValues('quantity') })}
      onCancel={dismissBottomSheet}
    />
  );
}

interface JoinOptions {
  onSuccess: (joined: RouterOutputs['waitlist']['joinWaitlist']) => void;
  onError: (error: unknown) => void;
}

const markWaitlisted = (list: SaleList, ticketTypeId: string): SaleList => ({
  ...list,
  ticketGroups: list.ticketGroups.map((group) => ({
    ...group,
    tickets: group.tickets.map((ticket) =>
      ticket.id === ticketTypeId ? { ...ticket, isCurrentUserInWaitlist: true } : ticket,
    ),
  })),
});

/** The ticket's row says "Waitlisted" at once, and takes it back when the server refuses. */
const useJoinWaitlist = (options: JoinOptions) =>
  useWrite(trpc.waitlist.joinWaitlist.mutationOptions(options), {
    changes: 'waitlistChanged',
    shows: ({ eventId, ticketTypeId }) => [
      shownIn(trpc.events.getEventTickets.queryKey({ eventId, availabilityFilter: 'event_page' }), (list) =>
        markWaitlisted(list, ticketTypeId),
      ),
    ],
  });
