/*
 * Shows the guests of an event who get in without a ticket, and lets them be ticked off, removed,
 * searched and added. The query holds the list and the mutations change it; this page keeps only
 * the search text and whether the window for adding is open. The search narrows the loaded list on
 * the phone, a little after the typing stops. Problems with a tick or a removal are told in a
 * toast, whereas a list that fails to load is told in its place.
 */
import { Users } from 'lucide-react-native';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { hasEveryWord } from '@/domain/text';
import { ListSearch } from '@/features/org-look/ListSearch';
import { listStyles } from '@/features/org-look/listStyles';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { haptic } from '@/ui/foundation/press/haptics';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AddGuestModal } from './guest-list/AddGuestModal';
import { GuestListItem } from './guest-list/GuestListItem';
import {
  type PrivateGuest,
  useGetEventGuestList,
  useRemoveFromGuestList,
  useUpdateGuests,
} from './guest-list/guestListCalls';
import { HeaderPlusButton } from './sheet/HeaderPlusButton';

/**
 * Made once, outside the component, so every row gets the same object at every draw.
 */
const checkInEvent = { eventName: 'Mobile-  Guestlist Check-in-  Event Guestlist' };

/** The names that get in without a ticket. The door ticks them off. */
export function GuestList() {
  const { eventId } = useEventGroupSearchParams();
  const { trackEvent } = useMixpanel();
  const { showToast } = useToast();
  // The window is mounted only while this is true, so it starts with empty fields each time.
  const [isAdding, setAdding] = useState(false);
  const { control, reset } = useForm({ defaultValues: { search: '' } });
  // No `useDeferredValue`: a draw that React gives up for the next letter breaks FlashList.
  const text = useWatch({ control, name: 'search' });
  // The rows follow once the text has rested for 300 ms, not at each letter.
  const search = useDebouncedValue(text, 300);
  // Both are needed, as they differ for 300 ms. After the first letter only `text` is filled;
  // after clearing only `search` is, and the rows are still narrowed by it. In neither moment may
  // an empty result be called an empty guest list.
  const isSearching = !!(text || search);
  // Without retries, a failure or a refusal shows after the first attempt.
  const list = useGetEventGuestList({ eventId }, { retry: false });

  const showProblem = (subtitle: string) => showToast({ type: 'error', title: 'Something went wrong', subtitle });
  const { mutate: updateGuests } = useUpdateGuests({
    // The call can succeed and still name guests whom somebody else had already ticked off. An
    // answer without that field counts as none.
    onSuccess({ alreadyInIds = [] }) {
      // One name is enough, as `toggle` sends a single guest at a time. If the guest has since
      // left the loaded list, there is no name to show and nothing is said.
      const found = list.data?.guestList.find(({ _id }) => alreadyInIds.includes(_id));
      if (!found) return;
      showToast({ type: 'error', title: 'Already checked in', subtitle: found.name });
      haptic('error');
    },
    onError() {
      showProblem('There was a problem checking the guest in');
      haptic('error');
    },
  });
  const { mutate: removeGuests } = useRemoveFromGuestList({
    onError: () => showProblem('There was a problem removing the guest'),
  });

  // The new state is the opposite of what the pressed row shows, so a second press on a redrawn
  // row takes the first one back.
  const toggle = (guest: PrivateGuest) => {
    updateGuests({ eventId, guests: [{ ...guest, isCheckedIn: !guest.isCheckedIn }] });
    // Felt at once, without waiting for the server; a later failure adds the error signal. The
    // guest here is still the one from before the press, so "heavy" goes with taking a tick away.
    haptic(guest.isCheckedIn ? 'heavy' : 'success');
  };
  const remove = ({ _id }: PrivateGuest) => {
    removeGuests({ eventId, guestIds: [_id] });
    // The removal does not wait for the tracking, whose promise is dropped on purpose with `void`.
    void trackEvent({ eventName: 'Mobile-  Remove Guest-  Event Guestlist' });
  };
  // Returns the handler and does not run it, so each button can name its own event while all open
  // the same window.
  const addFrom = (eventName: string) => () => {
    void trackEvent({ eventName });
    setAdding(true);
  };

  // A refusal replaces the whole page, with its plus button; other failures are shown inside the
  // list.
  if (isForbidden(list.error)) return <NoPermissionPage />;
  // A guest who is not saved yet has no id, so the row's key falls back on its place, such as
  // "unsaved 0". The key of the guard holds the number of guests and the search, so a change of
  // either mounts a new guard just when the rows have moved. Before the first answer `data` is
  // undefined, which is not the same as an empty list.
  return (
    <Page
      headerTitle="Guest List"
      rightIcon={
        <HeaderPlusButton label="Add a guest" onPress={addFrom('Mobile-  Plus Button Click-  Event Guestlist')} />
      }
    >
      <PageList
        data={list.data?.guestList.filter(({ name }) => hasEveryWord(name, search))}
        keyExtractor={({ _id }, index) => _id || `unsaved ${index}`}
        renderItem={({ item }) => (
          <>
            <GuestListItem
              guest={item}
              toggleCheckedInHandler={toggle}
              deleteHandler={remove}
              mixpanelParams={checkInEvent}
            />
            {/* A search, or a guest who is added elsewhere, moves the rows under the finger. */}
            <DoubleTapGuard key={`${list.data?.guestList.length} ${search}`} />
          </>
        )}
        gap={Spacing.S}
        loading={list.isPending}
        failure={failureOf(list)}
        refresh={list.refetch}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={listStyles.content}
        ListHeaderComponent={<ListSearch control={control} placeholder="Search by name" onClear={reset} />}
        EmptyComponent={
          <ListEmptyPlaceholder
            title="No guests"
            subtitle={
              isSearching ? 'There are no guests that match your input.' : 'Guest details will show up here once added.'
            }
            visual={<Users size={50} strokeWidth={1.25} color={Colors.white} />}
            ctaText={isSearching ? undefined : 'Add your first guest'}
            ctaHandler={addFrom('Mobile-  Add Your First Guest-  Event Guestlist')}
            style={listStyles.empty}
          />
        }
      />
      {isAdding && <AddGuestModal eventId={eventId} onClose={() => setAdding(false)} />}
    </Page>
  );
}
