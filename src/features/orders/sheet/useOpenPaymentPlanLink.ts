import { useMutation } from '@tanstack/react-query';
import { openWhenKnown } from '@/platform/other-apps/openWhenKnown';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

const useGetPaymentPlanLink = () => useMutation(trpc.accounts.getPaymentPlanLink.mutationOptions());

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
