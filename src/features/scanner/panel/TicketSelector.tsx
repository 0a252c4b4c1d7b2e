import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DisplayItem, SelectableItem } from '@/features/org-orders/SelectableItem';
import type { StaffOrder } from '@/features/org-orders/useGetOrderAndAccountData';
import { useNow } from '@/platform/device/useNow';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { haptic } from '@/ui/foundation/press/haptics';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { InvalidTicketsModal } from './InvalidTicketsModal';
import { ClearButton, SelectAllButton } from './SelectionButtons';
import { getTicketRows, isReady } from './ticketRows';
import { useOnce } from './useOnce';

export interface CheckInProps {
  recentlyScannedTicketIds: string[];
  isSubmitting?: boolean;
  ticketSubmitHandler: (tickets: DisplayItem[]) => void;
  resumeScanningHandler: () => void;
}

interface Props extends CheckInProps {
  order: StaffOrder;
  showingScannedTickets: boolean;
  /** Scrolls above the tickets. */
  children: ReactElement;
}

const ROW_PRESSED = { eventName: 'Mobile-  List of Tickets from Scan View Click-  Scanner' };

const idsOf = (rows: DisplayItem[]) => rows.map(({ _id }) => _id);

/** The tickets of one scanned order, to choose from and to check in. */
export function TicketSelector({
  order,
  showingScannedTickets,
  recentlyScannedTicketIds,
  isSubmitting = false,
  ticketSubmitHandler,
  resumeScanningHandler,
  children,
}: Props) {
  const { trackEvent } = useMixpanel();
  const list = useRef<FlashListRef<DisplayItem>>(null);
  const { unscanned, scanned } = getTicketRows(order.items, recentlyScannedTicketIds, useNow());
  const [selection, setSelection] = useSelection(scanned.length);
  const [isSheetOpen, setSheetOpen] = useState(false);

  const selected = unscanned.filter(({ _id }) => selection.includes(_id));
  const valid = selected.filter(isReady);
  const invalid = selected.filter((row) => !isReady(row));

  function submit(tickets: DisplayItem[]) {
    setSheetOpen(false);
    if (!tickets.length) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    setSelection(idsOf(tickets));
    ticketSubmitHandler(tickets);
    void trackEvent({ eventName: 'Mobile-  Done Click-  Scanner' });
  }

  useOnce(() => {
    // Only the first answer checks a single ticket in at once: one that another door leaves over is somebody else's, as
    // is one that was sent to a friend who comes later, or returned for sale.
    const [ticket] = unscanned;
    if (unscanned.length !== 1 || !isReady(ticket) || ticket.isBeingSent || ticket.isBeingReturned) return;
    haptic('medium');
    submit(unscanned);
  });

  function markAllOrSubmit() {
    if (!selection.length) {
      setSelection(idsOf(unscanned.filter(isReady)));
      void trackEvent({ eventName: 'Mobile-  Mark All as Scanned-  Scanner' });
    } else if (invalid.length) setSheetOpen(true);
    else submit(valid);
  }

  const toggleTicket = ({ _id }: DisplayItem) =>
    setSelection(selection.includes(_id) ? selection.filter((id) => id !== _id) : [...selection, _id]);

  return (
    <>
      <VexoList
        ref={list}
        data={showingScannedTickets ? [...unscanned, ...scanned] : unscanned}
        keyExtractor={({ _id }) => _id}
        gap={Spacing.S}
        tabBarAwareFooter={false}
        ListHeaderComponent={children}
        renderItem={({ item }) => (
          <SelectableItem
            item={item}
            isSelected={selection.includes(item._id)}
            toggleTicket={toggleTicket}
            mixpanelParams={ROW_PRESSED}
          />
        )}
      />
      <View style={styles.buttons}>
        <SelectAllButton
          selectedTickets={selection}
          markAllOrSubmit={markAllOrSubmit}
          numberOfRecentlyScanned={recentlyScannedTicketIds.length}
          stateOfUnscannedTickets={unscanned.map(({ scanningState }) => scanningState)}
          loading={isSubmitting}
        />
        <ClearButton
          selectedTickets={selection}
          clearOrCancel={selection.length ? () => setSelection([]) : resumeScanningHandler}
        />
      </View>
      <InvalidTicketsModal
        isOpen={isSheetOpen && invalid.length > 0}
        invalidTickets={invalid}
        validTicketsWereSelected={valid.length > 0}
        onScanAnyway={() => submit(selected)}
        onScanOnlyValid={() => submit(valid)}
        onCancel={() => {
          setSelection([]);
          setSheetOpen(false);
        }}
        onClose={() => setSheetOpen(false)}
      />
    </>
  );
}

/** Starts anew whenever a ticket turns out to be checked in, or out. */
function useSelection(numberOfScanned: number) {
  const [selection, setSelection] = useState<string[]>([]);
  const [madeAt, setMadeAt] = useState(numberOfScanned);
  if (madeAt !== numberOfScanned) {
    setMadeAt(numberOfScanned);
    setSelection([]);
  }
  return [selection, setSelection] as const;
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.M, paddingTop: Spacing.L } });
