import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type TrackAndToastParams = { eventName: string; entityName: string };
type Action = 'follow' | 'unfollow';

/** The options of a screen's follow and unfollow, which count a success and tell of a failure. */
export function useFollowAnswers(params: TrackAndToastParams) {
  const { track, toast } = useTrackAndToast(params);
  return (action: Action, onDone?: () => void) => ({
    onSuccess() {
      track(action);
      onDone?.();
    },
    onError: (error: unknown) => toast(action, error),
  });
}

function useTrackAndToast({ eventName, entityName }: TrackAndToastParams) {
  const { trackEvent } = useMixpanel();
  const { showFailure } = useToast();
  return {
    track: (action: Action) => void trackEvent({ eventName, mixpanelEventParams: { action } }),
    toast: (action: Action, error: unknown) => showFailure(error, `Failed to ${action} ${entityName}`),
  };
}
