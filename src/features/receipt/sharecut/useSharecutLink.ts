import { useState } from 'react';
import { useGetSharecutEligibility } from '@/features/referrals/useGetSharecutEligibility';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { captureException } from '@/services/telemetry/sentry';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useGetPublicSharecutOfferLink } from './useGetPublicSharecutOfferLink';

/** Hands out the link, or first leads to the page where one says how to be paid. */
export function useSharecutLink(eventId: string) {
  const { auth } = useSession();
  const { showToast } = useToast();
  const [opened, setOpened] = useState<'link' | 'dashboard'>();
  const { mutateAsync: getLink, data: link, isPending } = useGetPublicSharecutOfferLink();
  const eligibility = useGetSharecutEligibility({ accountId: accountIdOf(auth) ?? '' }, { enabled: false });

  const open = async () => {
    try {
      if (!link) await getLink({ eventId });
      const { data } = await eligibility.refetch({ throwOnError: true });
      if (!data) throw new Error('Could not get sharecut eligibility');
      setOpened(data.payoutsEnabled ? 'link' : 'dashboard');
    } catch (error) {
      captureException(error);
      showToast({ type: 'error', title: 'There was an issue getting your Sharecut link!' });
    }
  };

  return { link, opened, open, close: () => setOpened(undefined), isLoading: isPending || eligibility.isFetching };
}
