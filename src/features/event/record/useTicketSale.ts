import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

const RESULT_MS = 5000;

/** What an event sells to the viewer. A ticket password adds what it unlocks. */
export function useTicketSale(eventId: string) {
  const { control, getValues } = useForm({ defaultValues: { password: '' } });
  const [password, setPassword] = useState<string>();
  const query = useQuery(
    trpc.events.getEventTickets.queryOptions(
      // Without a password the field stays away: the server takes an empty one for a try.
      { eventId, availabilityFilter: 'event_page', includeEventPageButtonInfo: true, password: password || undefined },
      { enabled: !!eventId, placeholderData: keepPreviousData },
    ),
  );

  const isUnlocked = !!query.data?.ticketGroups.some(({ tickets }) => tickets.some((ticket) => ticket.password));
  const passwordResult = usePasswordResult({ password, isUnlocked, answeredAt: query.dataUpdatedAt });

  return {
    sale: query.data,
    isFetching: query.isFetching,
    hasFailed: query.isLoadingError,
    refetch: query.refetch,
    passwordControl: control,
    passwordResult,
    onPasswordSubmit: () => setPassword(getValues('password')),
  };
}

interface Answer {
  password?: string;
  isUnlocked: boolean;
  answeredAt: number;
}

/** Tells for a moment, with each answer, whether the password was right. */
function usePasswordResult({ password, isUnlocked, answeredAt }: Answer) {
  const [result, setResult] = useState<'valid' | 'invalid'>();
  const { showToast } = useToast();

  const tell = useEffectEvent(() => {
    setResult(isUnlocked ? 'valid' : 'invalid');
    haptic(isUnlocked ? 'success' : 'error');
    if (isUnlocked) return;
    showToast({ title: 'Invalid password', subtitle: 'Please enter a valid password', type: 'error' });
  });

  useEffect(() => {
    if (!password || !answeredAt) return;
    tell();
    const timer = setTimeout(() => setResult(undefined), RESULT_MS);
    return () => clearTimeout(timer);
  }, [password, answeredAt]);

  return result;
}
