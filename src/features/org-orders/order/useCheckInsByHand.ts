import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onAppLeaves } from '@/platform/device/onAppLeaves';
import { explainFailure, isRefusal } from '@/services/api/errors';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { OrderItem, StaffOrder } from '../useGetOrderAndAccountData';
import { notScanned, useScanItems } from '../useScanItems';

/** Whether each ticket is checked in, by its id. */
type Flags = Record<string, boolean>;

/** How often the ticks are sent where another write gives up at once: without a network, and after a crash. */
const TRIES = 3;

const flagsOf = (items: OrderItem[]): Flags => Object.fromEntries(items.map(({ _id, scanned }) => [_id, scanned]));

interface Options {
  order?: StaffOrder;
  /** False for an answer from an earlier visit, and for what a write of our own has put in its place. */
  isServersWord: boolean;
}

/** Keeps the ticks that staff make on an order, and sends them together as soon as the page is left in any way. */
export function useCheckInsByHand({ order, isServersWord }: Options) {
  const navigation = useNavigation();
  const { showToast } = useToast();
  const [ticks, setTicks] = useState<Flags>({});
  // The end of a visit is told several times before the next render, so a ref holds what is unsent.
  const unsent = useRef(ticks);
  const keep = (next: Flags) => {
    unsent.current = next;
    setTicks(next);
  };

  const { mutate } = useScanItems({
    // The flags are absolute, so sending them again does no harm.
    retry: (failures, error) => failures + 1 < TRIES && !isRefusal(error),
    onSuccess(result, input) {
      const problem = notScanned(result, input);
      if (problem) showToast({ type: 'error', title: problem, subtitle: `Order #${order?.number}` });
    },
    onError(error) {
      const subtitle = `Order #${order?.number}${isRefusal(error) ? `: ${explainFailure(error)}` : ''}`;
      showToast({ type: 'error', title: 'Something went wrong while scanning tickets', subtitle });
    },
  });

  function send() {
    const items = (order?.items ?? []).flatMap(({ _id: itemId, scanned }) =>
      unsent.current[itemId] === !scanned ? [{ itemId, scanned: !scanned }] : [],
    );
    if (!order || items.length === 0) return;
    keep({});
    mutate({ orderId: order._id, items, from: 'manual_check_in' });
  }

  const sendNow = useEffectEvent(send);
  useAppHasEnteredFromBackground({ onEntered() {}, onExited: send });
  useEffect(() => navigation.addListener('beforeRemove', () => sendNow()), [navigation]);
  useEffect(() => onAppLeaves(() => sendNow()), []);

  const snapshot = useRef<Flags>(undefined);
  const follow = useEffectEvent((items?: OrderItem[]) => {
    const [before, now] = [snapshot.current, items && flagsOf(items)];
    snapshot.current = now;
    if (!before || !now) return;
    const changed = Object.keys({ ...before, ...now }).filter((id) => before[id] !== now[id]);
    if (changed.length === 0) return;
    keep(Object.fromEntries(Object.entries(unsent.current).filter(([id]) => !changed.includes(id))));
    showToast({ type: 'info', title: 'Order has been updated by another user' });
  });
  const serversItems = isServersWord ? order?.items : undefined;
  useEffect(() => follow(serversItems), [serversItems]);

  return {
    isTicked: ({ _id, scanned }: OrderItem) => ticks[_id] ?? scanned,
    toggle: ({ _id, scanned }: OrderItem) => keep({ ...unsent.current, [_id]: !(unsent.current[_id] ?? scanned) }),
  };
}
