/*
 * Lists an event's scanner PINs and lets those with the right to edit create and remove them.
 * Creating from the plus button or from the empty list goes through one guarded function, whose
 * success stores the new PIN and opens the sheet that shows it. Removing first asks, then hands
 * over to the deletion hook. Failures of either end in a toast, while a failed load is shown by
 * the list itself, or by a page of its own if seeing the PINs is forbidden.
 */
import { Plus, QrCode } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { PermissionsFailure } from '@/features/permissions/PermissionsFailure';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { alert } from '@/platform/dialogs/alert';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { shareOrCopy } from '@/ui/controls/links/shareOrCopy';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AddPinModalContents } from './pins/AddPinModalContents';
import {
  type EventPin,
  generateShareMessage,
  removalWarning,
  useCreateEventPin,
  useDeleteEventPin,
  useFetchEventPins,
} from './pins/eventPins';
import { TicketScannerItem } from './pins/TicketScannerItem';

/** The PINs with which door staff sign in for one event. */
export function TicketScanners() {
  const { eventId, groupId } = useEventGroupSearchParams();
  // Decides about the plus button, the button in the empty list and the removal of rows. Without
  // it the page can still be read and its PINs shared.
  const { hasPermission: mayEdit } = useCheckPermissions(['edit_ticket_scan_pins'], groupId, eventId, GATE_FRESHNESS);
  const { trackEvent } = useMixpanel();
  const { showToast } = useToast();
  const pins = useFetchEventPins({ eventId });
  // Kept when the sheet closes, so its contents don't vanish while isOpen goes to false. Until the
  // first PIN is made it is undefined, and the modal isn't mounted at all.
  const [newPin, setNewPin] = useState<string>();
  const [isSheetOpen, setSheetOpen] = useState(false);

  const showProblem = (subtitle: string) => showToast({ type: 'error', title: 'Something went wrong', subtitle });
  const removal = useDeleteEventPin({ onError: () => showProblem('There was a problem deleting a PIN') });
  const creation = useCreateEventPin({
    // Both values are set together, so the sheet opens with the PIN that was just made and not
    // with an earlier one.
    onSuccess({ pin }) {
      setNewPin(pin);
      setSheetOpen(true);
    },
    onError: () => showProblem('There was a problem creating a PIN'),
  });

  // Both create buttons share this one guard, so a press on one is also dropped while a creation
  // started by the other is running.
  const { run } = useOneAtATime();
  const create = (eventName: string) =>
    run(async () => {
      // The guard ends with the answer, but by then the sheet is open. A further touch that still
      // gets through must not make another PIN behind it.
      if (isSheetOpen) return;
      void trackEvent({ eventName });
      // Awaited so that the guard lasts until the answer has come. With a plain mutate, run would
      // end at once and a second quick press would make a second PIN.
      await creation.mutateAsync({ eventId }).catch(() => {}); // a toast has told of the failure
    });

  // Shared by the rows and the sheet. A rejection ends here, as the callers don't wait for a
  // result.
  const shareHandler = (pin: string) =>
    void shareOrCopy({ message: generateShareMessage(pin) }, showToast).catch(() => {});

  function askToRemove(eventPin: EventPin) {
    // Tracks the press on Remove, not the removal: it is also sent when the question is then
    // cancelled.
    void trackEvent({ eventName: 'Mobile-  Remove Pin-  Ticket Scanner Pins' });
    // The deletion starts from the destructive button alone. The text comes from removalWarning,
    // which can name how many people the PIN was sent to, as they are logged out along with it.
    alert(
      `Remove PIN '${eventPin.pin}'?`,
      removalWarning(eventPin),
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Remove', style: 'destructive', onPress: () => removal.mutate({ eventId, pinId: eventPin._id }) },
      ],
      { cancelable: true, userInterfaceStyle: 'dark' },
    );
  }

  // Comes after the hooks, as React needs them to run in the same order on each render. Other
  // errors don't replace the page: they go to the list as its failure, where loading can be tried
  // again.
  if (isForbidden(pins.error)) return <NoPermissionPage />;
  return (
    <Page
      headerTitle="Ticket Scanner PINs"
      headerTransparent
      rightIcon={mayEdit && <PlusButton onTouch={() => create('Mobile-  Plus Button Click-  Ticket Scanner Pins')} />}
    >
      <PageList
        data={pins.data}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <TicketScannerItem
            eventPin={item}
            deleteHandler={mayEdit ? askToRemove : undefined}
            shareHandler={shareHandler}
          />
        )}
        ListHeaderComponent={pins.data && <PermissionsFailure />}
        refresh={pins.refetch}
        failure={failureOf(pins)}
        loading={pins.isPending}
        contentContainerStyle={styles.list}
        EmptyComponent={
          <ListEmptyPlaceholder
            visual={<QrCode size={50} strokeWidth={1.25} color={Colors.white} />}
            title="No scanner pins"
            subtitle="Create scanner pins to manage access here."
            ctaText={mayEdit ? 'Create a PIN' : undefined}
            ctaHandler={() => create('Mobile-  Create a Pin Button Click-  Ticket Scanner Pins')}
            style={styles.empty}
          />
        }
      />
      {newPin && (
        <Modal
          isOpen={isSheetOpen}
          onClose={() => setSheetOpen(false)}
          header="New Ticket Scanner PIN"
          dismissOnTapOutside
          enablePanDownToClose
        >
          <AddPinModalContents pin={newPin} shareHandler={shareHandler} />
        </Modal>
      )}
    </Page>
  );
}

/**
 * Reacts when the finger goes down instead of waiting for its release. Quick repeated touches are
 * therefore likely, and they are caught by the guard in create.
 */
const PlusButton = ({ onTouch }: { onTouch: () => void }) => (
  <Pressable
    role="button"
    aria-label="Add a PIN"
    {...onTouchDown(() => {
      // Confirms the touch, not the result: it is felt before the request goes out, also when the
      // creation then fails.
      haptic('success');
      onTouch();
    })}
  >
    <Plus size={22} color={Colors.white} />
  </Pressable>
);

/**
 * flexGrow lets the placeholder take the height that the empty list leaves free.
 */
const styles = StyleSheet.create({ list: { paddingHorizontal: Spacing.XL }, empty: { flexGrow: 1 } });
