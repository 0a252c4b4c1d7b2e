import { useQueryClient } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';
import { ticketIsSoldOut } from '@/domain/tickets/ticketSales';
import { type SaleList, useGetEventPageTickets } from '@/features/event-data/useGetEventPageTickets';
import { useNow } from '@/platform/device/useNow';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

const SOLD_OUT_RECHECK_MS = 15_000;

/** Whether no press can open the ticket list, which would load it anew. */
const isDeadEnd = ({ eventPageButtonInfo, ticketGroups }: SaleList, now: Date) =>
  !eventPageButtonInfo?.enabled &&
  ticketGroups.length > 0 &&
  ticketGroups.every(({ tickets }) => tickets.every((ticket) => ticketIsSoldOut(ticket, now)));

/** What an event sells to the viewer. A ticket password adds what it unlocks. */
export function useTicketSale(eventId: string) {
  const now = useNow();
  const { showToast, showFailure, hideErrorToast } = useToast();
  const { control, password, onSubmit, passwordResult, setPasswordResult } = usePasswordProtectedTicketHandler(eventId);
  const [last, setLast] = useState<{ eventId: string; sale: SaleList }>();
  const lastSale = last?.eventId === eventId ? last.sale : undefined;

  // The last tickets may only lie in somebody's cart, so a page without any asks again now and then.
  const isWatching = useIsFocused() && !!lastSale && isDeadEnd(lastSale, now);
  const { data, error, isFetched, isError, refetch } = useGetEventPageTickets(
    { eventId, includeEventPageButtonInfo: true, password },
    { enabled: !!eventId, refetchInterval: isWatching && SOLD_OUT_RECHECK_MS },
  );

  // A new password begins without an answer. Until one comes, the last list stays on the screen.
  if (data && data !== last?.sale) setLast({ eventId, sale: data });
  const sale = data ?? lastSale;

  const tellResult = useEffectEvent(() => {
    if (!data) return showFailure(error, 'Failed to check password');
    const isUnlocked = data.ticketGroups.some(({ tickets }) => tickets.some((ticket) => ticket.password));
    setPasswordResult(isUnlocked ? 'valid' : 'invalid');
    haptic(isUnlocked ? 'success' : 'error');
    if (isUnlocked) hideErrorToast();
    else showToast({ title: 'Invalid password', subtitle: 'Please enter a valid password', type: 'error' });
  });
  // Each try is told of once: later lists come by the watch, after a purchase or a visit elsewhere.
  useEffect(() => {
    if (password && isFetched) tellResult();
  }, [password, isFetched]);

  return {
    sale,
    isLoading: !sale && !isError,
    hasFailed: !sale && isError,
    // Only the check of a new password shows: its field takes no letters meanwhile.
    isFetching: !!password && !isFetched,
    refetch,
    passwordControl: control,
    passwordResult,
    onPasswordSubmit: onSubmit,
  };
}

const RESULT_MS = 5000;

/** The field for a ticket password, the last one that was sent, and for a moment whether it was right. */
function usePasswordProtectedTicketHandler(eventId: string) {
  const client = useQueryClient();
  const { control, getValues } = useForm({ defaultValues: { password: '' } });
  // An object, so that the same password sent again is another try.
  const [sent, setSent] = useState<{ password?: string }>({});
  // An object, so that the same result a second time counts as new, and is shown for its full time.
  const [answer, setAnswer] = useState<{ result: 'valid' | 'invalid' }>();

  useEffect(() => {
    if (!answer) return;
    const timer = setTimeout(() => setAnswer(undefined), RESULT_MS);
    return () => clearTimeout(timer);
  }, [answer]);

  return {
    control,
    password: sent.password,
    onSubmit() {
      const password = getValues('password') || undefined; // the server takes an empty password for a try
      // An earlier answer to this password is none to this try.
      if (password) void client.resetQueries({ queryKey: trpc.events.getEventTickets.queryKey({ eventId, password }) });
      setSent({ password });
    },
    passwordResult: answer?.result,
    setPasswordResult: (result: 'valid' | 'invalid') => setAnswer({ result }),
  };
}
