import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

/** Lets a failed write be felt and read. */
export function useFailureFeedback(title: string) {
  const { showFailure } = useToast();
  return (error: unknown) => {
    haptic('error');
    showFailure(error, title);
  };
}
