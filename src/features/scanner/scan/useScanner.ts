import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { forgetOrder, heldOrder, type OrderItem } from '@/features/org-orders/useGetOrderAndAccountData';
import { notScanned, useScanItems } from '@/features/org-orders/useScanItems';
import type { ScannedCode } from '@/platform/scanning/cameraTypes';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

const ERROR_MS = 3000;
const CONFIRMATION_MS = 2000;
/** A guest who was just let in often still holds their phone before the camera, and a friend may show the same code. */
const LINGER_MS = { whenAllAreIn: 10_000, whenSomeAreLeft: 4000 };

export type ScanMode = Reading['mode'];

interface OrderReading {
  mode: 'qrcode' | 'nfc_order';
  orderId: string;
  scanId: string;
  isComingBack: boolean;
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

/** What the door does with codes and tags: one at a time, and always back to waiting for the next. */
export function useScanner(eventId: string) {
  const { showToast, showFailure } = useToast();
  const [state, setState] = useState(WAITING);
  // A camera reports a code again before the screen has been drawn anew.
  const latest = useRef(state);
  const admitted = useRef<{ orderId: string; until: number }>(undefined);

  function change(next: State) {
    latest.current = next;
    setState(next);
  }
  const resumeScanningHandler = () => change(WAITING);
  const isWaiting = () => !latest.current.reading && !latest.current.isErrored;

  function take(reading: Reading) {
    if (!isWaiting()) return;
    admitted.current = undefined;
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
    const isLingering = admitted.current?.orderId === orderId && Date.now() < admitted.current.until;
    if (!isLingering) takeOrder('qrcode', orderId);
  }

  const checkIn = useScanItems({
    onSuccess({ ticketIds }, { orderId, scanId, items }) {
      if (!ticketIds.length) {
        haptic('error');
        return showToast({ type: 'error', title: 'Already scanned' });
      }
      // The staff have moved on: this answer must not pass for the next guest's.
      if (orderOf(latest.current)?.scanId !== scanId) return;
      const problem = notScanned({ ticketIds }, { items });
      if (problem) showToast({ type: 'error', title: problem, subtitle: 'Another door may have been faster.' });
      haptic(problem ? 'error' : 'success');
      const isLeft = ({ _id, scanned }: OrderItem) => !scanned && !ticketIds.includes(_id);
      const areSomeLeft = heldOrder({ orderId, eventId })?.items.some(isLeft);
      admitted.current = { orderId, until: Date.now() + LINGER_MS[areSomeLeft ? 'whenSomeAreLeft' : 'whenAllAreIn'] };
      change({ ...latest.current, recentlyScannedTicketIds: ticketIds });
    },
    onError(error) {
      haptic('error');
      showFailure(error, 'Something went wrong while scanning tickets');
    },
  });

  /** Until the answer to a check-in has come, the same guest's code is a further try and no new reading. */
  const unanswered = checkIn.isSuccess ? undefined : checkIn.variables;

  function takeOrder(mode: OrderReading['mode'], orderId: string) {
    const scanId = (unanswered?.orderId === orderId && unanswered.scanId) || randomUUID();
    take({ mode, orderId, scanId, isComingBack: admitted.current?.orderId === orderId });
  }

  const order = orderOf(state);

  function ticketSubmitHandler(tickets: { _id: string }[]) {
    if (!order) return;
    const items = tickets.map(({ _id: itemId }) => ({ itemId, scanned: true }));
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
    isComingBack: !!order?.isComingBack,
    isSubmitting: checkIn.isPending && checkIn.variables.scanId === order?.scanId,
    unansweredTicketIds:
      unanswered?.scanId === order?.scanId ? (unanswered?.items.map(({ itemId }) => itemId) ?? []) : [],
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

const orderOf = ({ reading }: State) => (reading && 'orderId' in reading ? reading : undefined);

function useTimeout(action: () => void, ms: number, isRunning: boolean) {
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => act(), ms);
    return () => clearTimeout(timer);
  }, [isRunning, ms]);
}
