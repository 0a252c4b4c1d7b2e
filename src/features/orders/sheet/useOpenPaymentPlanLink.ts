import { useMutation } from '@tanstack/react-query';
import { Linking } from 'react-native';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

const useGetPaymentPlanLink = (options: Parameters<typeof trpc.accounts.getPaymentPlanLink.mutationOptions>[0]) =>
  useMutation(trpc.accounts.getPaymentPlanLink.mutationOptions(options));

/** Where the attendee changes how the instalments are paid. */
export function useOpenPaymentPlanLink() {
  const { showFailure } = useToast();
  return useGetPaymentPlanLink({
    onSuccess: (address) => void Linking.openURL(address),
    onError: (error) => showFailure(error),
  });
}
