import { useMutation } from '@tanstack/react-query';
import { Linking } from 'react-native';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** The pass is ready a moment after its address is. */
const READY_IN_MS = 1000;

export function useOpenAppleWalletPass() {
  const { showToast } = useToast();
  return useMutation(
    trpc.accounts.getAppleWalletPass.mutationOptions({
      onSuccess: (address) => void setTimeout(() => Linking.openURL(address), READY_IN_MS),
      onError: ({ message }) => showToast({ type: 'error', title: message }),
    }),
  );
}
