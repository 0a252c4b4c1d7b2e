/*
 * Offers the choice between selling tickets and taking RSVPs, and turns it into a pending event on
 * the server. A press runs one chain: a starting price in the event's currency, the server's
 * calculation on it, the new record, and then the form at its id. The optional groupId from the
 * address goes along the whole way. While the page is shown, it also changes where the organizer's
 * tab leads.
 */
import { useNavigation } from 'expo-router';
import { DEFAULT_TIMEZONE } from '@/domain/dates/timezones';
import { startingPriceIn } from '@/domain/tickets/ticketPresets';
import { useEventCurrency } from '@/features/ticket-editor/useEventCurrency';
import { getLocalTimezone } from '@/platform/device/locale';
import { useCalculateTicketPrice } from '@/services/api/data/useCalculateTicketPrice';
import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useCreateEventSearchParams } from '@/shell/navigation/params/eventEditor';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { haptic } from '@/ui/foundation/press/haptics';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { useFailureFeedback } from './form/useFailureFeedback';
import { CreateEventIntro } from './intro/CreateEventIntro';

/** The first step to an event: with tickets, or with RSVPs. */
export function CreateEventIntroPage() {
  const { groupId } = useCreateEventSearchParams();
  // Without a groupId the query stays off and data is undefined, so the kickoff link is shown. It
  // is also shown while the organization loads and when its gmv is 0.
  const { data } = useGetGroup({ groupId: groupId ?? '' }, { enabled: !!groupId });
  const { createPendingEvent, isCreatingEvent } = useCreatePendingEventForCreateEvent();
  useTabLeadsToOrganization();

  return (
    <CreateEventIntro
      onPressOption={createPendingEvent}
      isCreatingEvent={isCreatingEvent}
      shouldShowKickoffSessionLink={!data?.group.gmv}
      hasBackButton={!!groupId}
    />
  );
}

/** A press on the organizer's tab opens the account's organization. Without one, this page is where the tab leads. */
function useTabLeadsToOrganization() {
  const { isAccountSession } = useSession();
  const { push } = useSafeRouter();
  const groups = useGetAllGroups(undefined, { enabled: isAccountSession, refetchOnMount: 'always' }).data?.groups;
  // The default organization comes first, else the first in the list. Until the list has loaded,
  // or if it is empty, home is undefined and the press does nothing.
  const home = groups?.find(({ isDefault }) => isDefault) ?? groups?.[0];
  useOverrideTabBar({
    route: '(orgTab)',
    onPress: () => home && push({ pathname: '/groups/[groupId]', params: { groupId: home._id } }),
  });
}

const useCreatePendingEvent = () =>
  useWrite(trpc.pendingEvents.createPendingEvent.mutationOptions(), { changes: 'nothing' });

/** Begins an event with its first ticket, and opens its form. */
function useCreatePendingEventForCreateEvent() {
  const { groupId } = useCreateEventSearchParams();
  const currency = useEventCurrency(groupId);
  const { push } = useSafeRouter();
  const navigation = useNavigation();
  const { mutateAsync: calculatePrice } = useCalculateTicketPrice();
  const { mutateAsync: create } = useCreatePendingEvent();
  const tellFailure = useFailureFeedback('Error creating event');
  const { run, isRunning } = useOneAtATime();

  const begin = async (isPaidEvent: boolean) => {
    const ticketPriceInput = { type: 'totalPrice', totalPrice: startingPriceIn(currency) } as const;
    // The record needs the raw price, so this call must come before create. With a starting price
    // of 4000, 4000 is sent as the total and rawPrice is what gets stored. RSVP events take the
    // same path.
    const { rawPrice: price } = await calculatePrice({ groupId, ticketPriceInput });
    const defaultAttributes = { timezone: getLocalTimezone() ?? DEFAULT_TIMEZONE };
    const { pendingEventId } = await create({ groupId, isPaidEvent, defaultAttributes, price });
    // Whoever left during the two requests is not pulled into the form. The pending event exists
    // by then all the same.
    if (!navigation.isFocused()) return;
    haptic('success');
    push({ pathname: '/create', params: { pendingEventId, ...(groupId && { groupId }) } });
  };

  return {
    // The failure is caught inside run, so a failed attempt still ends normally and the options
    // can be pressed again.
    createPendingEvent: (isPaidEvent: boolean) => run(() => begin(isPaidEvent).catch(tellFailure)),
    isCreatingEvent: isRunning,
  };
}
