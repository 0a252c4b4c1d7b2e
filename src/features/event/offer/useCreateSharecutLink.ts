import { useSharecut } from '@/features/referrals/useSharecut';
import { useSharecutExperiment } from '@/features/referrals/useSharecutExperiment';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { happened } from '@/services/api/happened';
import { getSession, isAccountAuth } from '@/services/session/session';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people/useNavigateToAccountProfile';
import { useGenerateAffiliation } from './useGenerateAffiliation';

/** Makes the visitor's own link to an event, by which they earn, and shows it on their profile. */
export function useCreateSharecutLink(eventId: string) {
  const experiment = useSharecutExperiment();
  const { setShouldOpenSharecut } = useSharecut();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { trackSharecutAffiliationCreated } = useTrackRudderStackEvent();
  const navigateToAccountProfile = useNavigateToAccountProfile();

  const { mutate, isPending } = useGenerateAffiliation({
    onSuccess: async (_, { userId }) => {
      void happened('sharecutLinkMade');
      await trackSharecutAffiliationCreated(userId, { params: { eventId }, experiment });
      setShouldOpenSharecut(true);
      navigateToAccountProfile({ id: userId });
    },
  });

  const create = () => {
    const { auth } = getSession(); // that of a sign-in a moment ago
    if (isAccountAuth(auth)) mutate({ userId: auth.userId, eventId });
  };

  return {
    createSharecutLink: () => openAuthAnywhereModal({ callbacks: { onAuthSuccess: create } }),
    isCreatingSharecutLink: isPending,
  };
}
