import { useNavigation } from 'expo-router';
import { DEFAULT_TIMEZONE } from '@/domain/dates/timezones';
import { PAID_TICKET_PRESET } from '@/domain/tickets/ticketPresets';
import { getLocalTimezone } from '@/platform/device/locale';
import { useCalculateTicketPrice } from '@/services/api/data/useCalculateTicketPrice';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer';
import { haptic } from '@/ui/foundation/press/haptics';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { useFailureFeedback } from '../form/useFailureFeedback';

export const useCreatePendingEvent = () =>
  useWrite(trpc.pendingEvents.createPendingEvent.mutationOptions(), { changes: 'nothing' });

/** Begins an event with its first ticket, and opens its form. */
export function useCreatePendingEventForCreateEvent() {
  const { groupId } = useCreateEventSearchParams();
  const { push } = useSafeRouter();
  const navigation = useNavigation();
  const { mutateAsync: calculatePrice } = useCalculateTicketPrice();
  const { mutateAsync: create } = useCreatePendingEvent();
  const tellFailure = useFailureFeedback('Error creating event');
  const { run, isRunning } = useOneAtATime();

  const begin = async (isPaidEvent: boolean) => {
    const ticketPriceInput = { type: 'totalPrice', totalPrice: PAID_TICKET_PRESET.price } as const;
    const { rawPrice: price } = await calculatePrice({ groupId, ticketPriceInput });
    const defaultAttributes = { timezone: getLocalTimezone() ?? DEFAULT_TIMEZONE };
    const { pendingEventId } = await create({ groupId, isPaidEvent, defaultAttributes, price });
    if (!navigation.isFocused()) return;
    haptic('success');
    push({ pathname: '/create', params: { pendingEventId, ...(groupId && { groupId }) } });
  };

  return {
    createPendingEvent: (isPaidEvent: boolean) => run(() => begin(isPaidEvent).catch(tellFailure)),
    isCreatingEvent: isRunning,
  };
}
