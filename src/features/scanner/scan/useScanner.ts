import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { forgetOrder } from '@/features/org-orders/useGetOrderAndAccountData';
import { useScanItems } from '@/features/org-orders/useScanItems';
import type { ScannedCode } from '@/platform/scanning/cameraTypes';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

const ERROR_MS = 3000;
const CONFIRMATION_MS = 2000;
/** A guest who was just let in often still holds their phone before the camera. */
const LINGER_MS = 10_000;

export type ScanMode = Reading['mode'];

type Reading =
  | { mode: 'qrcode' | 'nfc_order'; orderId: string; scanId: string }
  | { mode: 'nfc_membership'; payload: string; serial: string };

interface State {
  /** None while the scanner waits for a code or a tag. */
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
    if (!isLingering) take({ mode: 'qrcode', orderId, scanId: randomUUID() });
  }

  const checkIn = useScanItems({
    onSuccess({ ticketIds }, { orderId, scanId }) {
      if (!ticketIds.length) {
        haptic('error');
        return showToast({ type: 'error', title: 'Already scanned', isOnTop: true });
      }
      // The staff have moved on: this answer must not pass for the next guest's.
      if (orderOf(latest.current)?.scanId !== scanId) return;
      haptic('success');
      admitted.current = { orderId, until: Date.now() + LINGER_MS };
      change({ ...latest.current, recentlyScannedTicketIds: ticketIds });
    },
    onError(error) {
      haptic('error');
      showFailure(error, 'Something went wrong while scanning tickets', { isOnTop: true });
    },
  });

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
    isSubmitting: checkIn.isPending && checkIn.variables.scanId === order?.scanId,
    onCodeScanned,
    onDetectOrderId: (orderId: string) => take({ mode: 'nfc_order', orderId, scanId: randomUUID() }),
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
