import { openWhenKnown } from '@/platform/other-apps/openWhenKnown';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

const useGetPaymentPlanLink = () =>
  useWrite(trpc.accounts.getPaymentPlanLink.mutationOptions(), { changes: 'nothing' });

/** Where the attendee changes how the instalments are paid. */
export function useOpenPaymentPlanLink() {
  const { showFailure } = useToast();
  const { mutateAsync: askForAddress } = useGetPaymentPlanLink();
  const { run, isRunning } = useOneAtATime();
  return {
    openPaymentPlanLink: () => run(() => openWhenKnown(askForAddress()).catch((error) => showFailure(error))),
    isLoading: isRunning,
  };
}
