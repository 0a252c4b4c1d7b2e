import { useNavigation } from 'expo-router';
import { useSharecut } from '@/features/referrals/useSharecut';
import { useSharecutExperiment } from '@/features/referrals/useSharecutExperiment';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { getSession, isAccountAuth } from '@/services/session/session';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

/** Makes the visitor's own link to an event, by which they earn, and shows it on their profile. */
export function useCreateSharecutLink(eventId: string) {
  const experiment = useSharecutExperiment();
  const { setShouldOpenSharecut } = useSharecut();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { trackSharecutAffiliationCreated } = useTrackRudderStackEvent();
  const navigateToAccountProfile = useNavigateToAccountProfile();
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { isRunning, run } = useOneAtATime();

  const { mutateAsync: generateAffiliation } = useGenerateAffiliation({
    onSuccess: async (_, { userId }) => {
      await trackSharecutAffiliationCreated(userId, { params: { eventId }, experiment });
      if (!navigation.isFocused()) return showToast({ type: 'success', title: 'Your link is on your profile' });
      setShouldOpenSharecut(true);
      navigateToAccountProfile({ id: userId });
    },
  });

  const create = async () => {
    const { auth } = getSession(); // the session of a sign-in a moment ago
    if (!isAccountAuth(auth)) return;
    await generateAffiliation({ userId: auth.userId, eventId }).catch(() => {}); // a toast has told of the failure
  };

  return {
    createSharecutLink: () => openAuthAnywhereModal({ callbacks: { onAuthSuccess: () => void run(create) } }),
    isCreatingSharecutLink: isRunning,
  };
}

type Options = Parameters<typeof trpc.sharecuts.generateAffiliation.mutationOptions>[0];

const useGenerateAffiliation = (options?: Options) =>
  useWrite(trpc.sharecuts.generateAffiliation.mutationOptions(options), { changes: 'sharecutLinkMade' });
