import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type TrackAndToastParams = { eventName: string; entityName: string };
type Action = 'follow' | 'unfollow';

/** The options of a screen's follow and unfollow. */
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

/** What a screen does with the answer to a follow: it counts a success, and tells of a failure. */
function useTrackAndToast({ eventName, entityName }: TrackAndToastParams) {
  const { trackEvent } = useMixpanel();
  const { showFailure } = useToast();
  return {
    track: (action: Action) => void trackEvent({ eventName, mixpanelEventParams: { action } }),
    toast: (action: Action, error: unknown) => showFailure(error, `Failed to ${action} ${entityName}`),
  };
}
