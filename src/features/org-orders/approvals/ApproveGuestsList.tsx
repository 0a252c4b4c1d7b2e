/*
 * Lists an event's pending requests and lets the organizer search, tick, open and decide them.
 * Rows come from the query, filtered by the debounced search; ticks are kept as ids and checked
 * against the current rows on each render. A single row's buttons and the footer both go through
 * decide, which asks first and then runs the mutation. The guest sheet is opened from a row and
 * steps aside while another page has focus.
 */
import { useIsFocused } from 'expo-router';
import { ShoppingBag } from 'lucide-react-native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { listStyles } from '@/features/org-look/listStyles';
import { AT_EACH_VISIT } from '@/services/api/queryChoices';
import { useEventSearchParams } from '@/shell/navigation/params/organizer';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ApproveGuestModal } from '../guest-sheet/ApproveGuestModal';
import { ApproveGuestFooter } from './ApproveGuestFooter';
import { ApproveGuestsHeader, searchFilter } from './ApproveGuestsHeader';
import {
  type ApprovalStatus,
  type PendingApprovalOrder,
  useGetApprovalStatuses,
  useGetPendingApprovals,
  useUpdatePendingApproval,
  withApproveDenyWarning,
} from './approvalCalls';
import { PendingApproval } from './PendingApproval';

/** The guests who wait for the organizer's yes or no. */
export default function ApproveGuestsList() {
  const { eventId } = useEventSearchParams();
  const { showToast } = useToast();
  const list = useGetPendingApprovals({ eventId }, AT_EACH_VISIT);
  const counts = useGetApprovalStatuses({ eventId });
  useFreshOnReturn(list);
  useFreshOnReturn(counts);
  // Empty while loading, so nothing counts as selected and the footer stays away.
  const pending = list.data?.pendingOrders ?? [];

  const { control, reset } = useForm({ defaultValues: { search: '' } });
  const query = useDebouncedValue(useWatch({ control, name: 'search' }), 300);
  // The search narrows only what is shown: a ticked guest whom it hides stays selected and is
  // decided with the others from the footer.
  const shown = pending.filter(({ account }) => searchFilter(account, query));

  const [ticked, setTicked] = useState<string[]>([]);
  // What was decided in the sheet, or by somebody else, is no longer part of the choice.
  const selected = ticked.filter((id) => pending.some(({ _id }) => _id === id));
  // Counts only the ticked rows in sight, which is what "Select all" compares. With two ticked and
  // one of them hidden by the search this is 1, while the footer still says 2.
  const shownSelected = shown.filter(({ _id }) => selected.includes(_id)).length;
  // Works from the previous ids rather than those of this render, so quick presses in a row don't
  // undo each other.
  const toggle = (id: string) =>
    setTicked((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  // Approving charges cards, so "Select all" takes only the rows in sight.
  const toggleAll = () => setTicked(shownSelected === shown.length ? [] : shown.map(({ _id }) => _id));

  // The order is kept after the sheet closes, so the sheet can come back with the same guest when
  // the page is returned to.
  const [opened, setOpened] = useState<PendingApprovalOrder>();
  const [isModalOpen, setIsModalOpen] = useState(false);
  useReopenModalOnReturnToPage({ isOnCurrentPage: useIsFocused(), isModalOpen, setIsModalOpen });
  const open = (order: PendingApprovalOrder) => {
    setOpened(order);
    setIsModalOpen(true);
  };

  const { mutate } = useUpdatePendingApproval({
    onSuccess(decided) {
      // Charging cards takes a while, in which others may have been ticked.
      setTicked((ids) => ids.filter((id) => !decided.some((update) => update.id === id)));
      showToast({ type: 'success', title: 'Approval status updated.' });
    },
  });
  // Takes one id from a row or several from the footer; mutate runs only from the callback handed
  // to the warning.
  const decide = (ids: string | string[], status: ApprovalStatus) =>
    withApproveDenyWarning(ids, status, (updates) => mutate({ eventId, updates }));

  return (
    <>
      <PageList
        data={shown}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <PendingApproval
            pendingApproval={item}
            place={index}
            isSelected={selected.includes(item._id)}
            isAnySelected={selected.length > 0}
            onPress={open}
            onChangeStatus={decide}
            onToggleBatch={toggle}
          />
        )}
        gap={Spacing.S}
        loading={list.isPending}
        failure={failureOf(list)}
        refresh={() => Promise.all([list.refetch(), counts.refetch()])}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={listStyles.content}
        ListHeaderComponent={
          <ApproveGuestsHeader
            control={control}
            resetSearch={reset}
            onToggleSelectAll={toggleAll}
            numSelected={shownSelected}
            numTotal={shown.length}
          />
        }
        // The last row can rise above the bar of decisions.
        ListFooterComponent={<View style={{ height: Spacing['7XL'] }} />}
        EmptyComponent={
          <ListEmptyPlaceholder
            title="No pending orders"
            subtitle={`Could not find any pending orders${query ? ' match your search.' : '.'}`}
            visual={<ShoppingBag size={50} strokeWidth={1.25} color={Colors.white} />}
            style={listStyles.empty}
          />
        }
      />
      <ApproveGuestFooter
        totalLength={pending.length}
        selectedLength={selected.length}
        onFooterAction={(status) => decide(selected, status)}
      />
      {opened && isModalOpen && (
        <ApproveGuestModal isOpen currentPendingApproval={opened} onClose={() => setIsModalOpen(false)} />
      )}
    </>
  );
}

type Options = { isOnCurrentPage: boolean; isModalOpen: boolean; setIsModalOpen: (isOpen: boolean) => void };

/** Closes a page's sheet while another page is shown, and opens it again on the way back. */
function useReopenModalOnReturnToPage({ isOnCurrentPage, isModalOpen, setIsModalOpen }: Options) {
  // A ref, since remembering the sheet's state needs no new render.
  const wasOpen = useRef(false);
  // Reads the latest isModalOpen without making it a dependency. As a dependency, opening the
  // sheet would run the effect again and close it at once, because wasOpen is still false.
  const follow = useEffectEvent((isCurrent: boolean) => {
    // Stored only on leaving and before the sheet is closed by the next line; on return the stored
    // value decides. On a first render in focus it is false, so the sheet stays closed.
    if (!isCurrent) wasOpen.current = isModalOpen;
    setIsModalOpen(isCurrent && wasOpen.current);
  });
  useEffect(() => follow(isOnCurrentPage), [isOnCurrentPage]);
}
