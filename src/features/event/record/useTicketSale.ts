import { useEffect, useEffectEvent, useState } from 'react';
import { type SaleList, useGetEventPageTickets } from '@/features/event-data/useGetEventPageTickets';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { usePasswordProtectedTicketHandler } from './usePasswordProtectedTicketHandler';

/** What an event sells to the viewer. A ticket password adds what it unlocks. */
export function useTicketSale(eventId: string) {
  const { showToast } = useToast();
  const { control, password, onSubmit, passwordResult, setPasswordResult } = usePasswordProtectedTicketHandler();
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useGetEventPageTickets(
    { eventId, includeEventPageButtonInfo: true, password },
    { enabled: !!eventId },
  );

  // Each password asks anew. Meanwhile, and when no answer comes, the last list stays on screen.
  const [last, setLast] = useState<{ eventId: string; sale: SaleList }>();
  if (data && data !== last?.sale) setLast({ eventId, sale: data });
  const sale = data ?? (last?.eventId === eventId ? last.sale : undefined);

  const tellResult = useEffectEvent(() => {
    const isUnlocked = data?.ticketGroups.some(({ tickets }) => tickets.some((ticket) => ticket.password));
    setPasswordResult(isUnlocked ? 'valid' : 'invalid');
    haptic(isUnlocked ? 'success' : 'error');
    if (!isUnlocked) showToast({ title: 'Invalid password', subtitle: 'Please enter a valid password', type: 'error' });
  });
  useEffect(() => {
    if (password && dataUpdatedAt) tellResult();
  }, [password, dataUpdatedAt]);

  return {
    sale,
    isLoading: !sale && !isError,
    hasFailed: !sale && isError,
    isFetching,
    refetch,
    passwordControl: control,
    passwordResult,
    onPasswordSubmit: onSubmit,
  };
}
