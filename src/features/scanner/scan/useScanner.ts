import { randomUUID } from 'expo-crypto';
import { useFocusEffect, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { forgetOrder, heldOrder } from '@/features/org-orders/useGetOrderAndAccountData';
import { notScanned, useScanItems } from '@/features/org-orders/useScanItems';
import type { ScannedCode } from '@/platform/scanning/cameraTypes';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

const ERROR_MS = 3000;
const CONFIRMATION_MS = 2000;
/** A guest who was just let in often still holds their phone before the camera. */
const REST_MS = 10_000;

export type ScanMode = Reading['mode'];

interface OrderReading extends CheckIn {
  mode: 'qrcode' | 'nfc_order';
  orderId: string;
}
type Scan = Pick<OrderReading, 'orderId' | 'scanId'>;
interface CheckIn {
  scanId: string;
  /** Those that were sent, and whose answer nobody has seen. */
  unansweredTicketIds: string[];
}
type Reading = OrderReading | { mode: 'nfc_membership'; payload: string; serial: string };

interface State {
  /** What is being read. There is none while the scanner waits for a code or a tag. */
  reading?: Reading;
  errorMsg: string | null;
  /** Nothing is taken while the message stands. */
  isErrored: boolean;
  recentlyScannedTicketIds: string[];
}

const WAITING: State = { errorMsg: null, isErrored: false, recentlyScannedTicketIds: [] };

/**
 * By their orders. Staff who cancel, or leave the page, don't see that a check-in arrives after all: until they do, the
 * same guest's code is a further try and no new reading.
 */
const unanswered = new Map<string, CheckIn>();

/** What the door does with codes and tags: one at a time, and always back to waiting for the next. */
export function useScanner(eventId: string) {
  const { showToast, showFailure } = useToast();
  const [state, setState] = useState(WAITING);
  // A camera reports a code again before the screen has been drawn anew.
  const latest = useRef(state);
  /** When the codes that have let somebody in are read again, so that a friend can come with the same one. */
  const restsUntil = useRef(new Map<string, number>());

  const isInFront = useRef(false);
  /** The check-ins whose answers came while another page lay over the scanner. */
  const untold = useRef<{ scan: Scan; ids: string[]; isSeen: boolean; tell: () => void }[]>([]);
  useFocusEffect(() => {
    isInFront.current = true;
    // The order's page sends its own changes as it closes, a moment later.
    setTimeout(() => {
      for (const { tell } of untold.current.splice(0)) tell();
    });
    return () => {
      isInFront.current = false;
    };
  });

  function change(next: State) {
    latest.current = next;
    setState(next);
  }
  const resumeScanningHandler = () => change(WAITING);
  const isWaiting = () => !latest.current.reading && !latest.current.isErrored;

  function take(reading: Reading) {
    if (!isWaiting()) return;
    if ('orderId' in reading) forgetOrder({ orderId: reading.orderId, eventId });
    haptic('medium');
    change({ ...WAITING, reading });
  }

  function showError(errorMsg: string) {
    haptic('error');
    change({ ...latest.current, errorMsg, isErrored: true });
  }

  function onCodeScanned([code]: ScannedCode[]) {
    if (!isWaiting()) return;
    const orderId = code?.value?.split('/').at(-1);
    if (!orderId) return change({ ...WAITING, errorMsg: 'Invalid Ticket' });
    if (performance.now() >= (restsUntil.current.get(orderId) ?? 0)) takeOrder('qrcode', orderId);
  }

  const path = usePathname();
  useEffect(() => {
    for (const checkIn of untold.current) checkIn.isSeen ||= isPageOf(checkIn.scan, path);
  }, [path]);

  /** The tab bar closes the order's page and the scanner at once, and then only that page has told of the check-in. */
  const settle = useEffectEvent(() => {
    for (const { scan, ids, isSeen } of untold.current)
      if (isSeen && orderOf(latest.current)?.scanId === scan.scanId) markTickets(ids, scan, false);
  });
  useEffect(() => () => settle(), []);

  function markTickets(ids: string[], { orderId, scanId }: Scan, isSent: boolean) {
    const known = unanswered.get(orderId) ?? { scanId, unansweredTicketIds: [] };
    const others = known.unansweredTicketIds.filter((id) => !ids.includes(id));
    const unansweredTicketIds = isSent ? [...others, ...ids] : others;
    if (unansweredTicketIds.length) unanswered.set(orderId, { ...known, unansweredTicketIds });
    else unanswered.delete(orderId);
    const order = orderOf(latest.current);
    if (order?.orderId === orderId) change({ ...latest.current, reading: { ...order, unansweredTicketIds } });
  }

  const checkIn = useScanItems({
    onSuccess: function tell(result, input) {
      const { ticketIds } = result;
      const { orderId, scanId = '', items } = input;
      if (ticketIds.length && !isInFront.current) {
        return void untold.current.push({
          scan: { orderId, scanId },
          ids: idsOf(items),
          isSeen: isPageOf(input, path),
          tell: () => tell(result, input),
        });
      }
      // While the code is looked up again there is nothing on the screen that could tell of it.
      const held = heldOrder({ orderId, eventId });
      const isShown = !!held && orderOf(latest.current)?.scanId === scanId;
      // The staff have moved on: this answer must not pass for the next guest's.
      if (ticketIds.length && !isShown) return;
      markTickets(idsOf(items), { orderId, scanId }, false);
      if (!ticketIds.length) {
        haptic('error');
        return showToast({ type: 'error', title: 'Already scanned' });
      }
      // On the order's page they may have been checked out again since.
      const areIn = ticketIds.filter((id) => held?.items.some(({ _id, scanned }) => _id === id && scanned));
      if (!areIn.length) return;
      const problem = notScanned({ ticketIds }, { items });
      if (problem) showToast({ type: 'error', title: problem, subtitle: 'Another door may have been faster.' });
      haptic(problem ? 'error' : 'success');
      restsUntil.current.set(orderId, performance.now() + REST_MS);
      change({ ...latest.current, recentlyScannedTicketIds: areIn });
    },
    onError(error) {
      haptic('error');
      showFailure(error, 'Something went wrong while scanning tickets');
    },
  });

  function takeOrder(mode: OrderReading['mode'], orderId: string) {
    const checkIn = unanswered.get(orderId) ?? { scanId: randomUUID(), unansweredTicketIds: [] };
    take({ mode, orderId, ...checkIn });
  }

  const order = orderOf(state);

  function ticketSubmitHandler(tickets: { _id: string }[]) {
    if (!order) return;
    const items = tickets.map(({ _id: itemId }) => ({ itemId, scanned: true }));
    markTickets(idsOf(items), order, true);
    checkIn.mutate({ orderId: order.orderId, scanId: order.scanId, items, from: 'ticket_scanner' });
  }

  const { reading, errorMsg, isErrored, recentlyScannedTicketIds } = state;
  useTimeout(resumeScanningHandler, ERROR_MS, isErrored);
  useTimeout(resumeScanningHandler, CONFIRMATION_MS, recentlyScannedTicketIds.length > 0);

  return {
    orderId: order?.orderId,
    membership: reading?.mode === 'nfc_membership' ? reading : undefined,
    scanning: !reading,
    canScan: !reading && !isErrored,
    isCameraActive: !reading || isErrored,
    errorMsg,
    recentlyScannedTicketIds,
    isSubmitting: checkIn.isPending && checkIn.variables.scanId === order?.scanId,
    unansweredTicketIds: order?.unansweredTicketIds ?? [],
    onCodeScanned,
    onDetectOrderId: (orderId: string) => takeOrder('nfc_order', orderId),
    onDetectMembershipTag: (payload: string, serial: string) => take({ mode: 'nfc_membership', payload, serial }),
    // A reading can end at any time, and must not take away the order that shows by then.
    onInvalidTag(message: string) {
      if (isWaiting()) showError(message);
    },
    showError,
    ticketSubmitHandler,
    resumeScanningHandler,
  };
}

const idsOf = (items: { itemId: string }[]) => items.map(({ itemId }) => itemId);
const isPageOf = ({ orderId }: { orderId: string }, path: string) => path.endsWith(`/${orderId}`);
const orderOf = ({ reading }: State) => (reading && 'orderId' in reading ? reading : undefined);

function useTimeout(action: () => void, ms: number, isRunning: boolean) {
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => act(), ms);
    return () => clearTimeout(timer);
  }, [isRunning, ms]);
}
