import { Linking } from 'react-native';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** The pass is ready a moment after its address is. */
const READY_IN_MS = 1000;

const useGetAppleWalletPass = (options: Parameters<typeof trpc.accounts.getAppleWalletPass.mutationOptions>[0]) =>
  useWrite(trpc.accounts.getAppleWalletPass.mutationOptions(options), { changes: 'nothing' });

export function useOpenAppleWalletPass() {
  const { showFailure } = useToast();
  return useGetAppleWalletPass({
    onSuccess: (address) => void setTimeout(() => Linking.openURL(address), READY_IN_MS),
    onError: (error) => showFailure(error),
  });
}
