import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type TrackAndToastParams = { eventName: string; entityName: string };
type Action = 'follow' | 'unfollow';

/** What a screen does with the answer to a follow: it counts a success, and tells of a failure. */
export function useTrackAndToast({ eventName, entityName }: TrackAndToastParams) {
  const { trackEvent } = useMixpanel();
  const { showFailure } = useToast();
  return {
    track: (action: Action) => void trackEvent({ eventName, mixpanelEventParams: { action } }),
    toast: (action: Action, error: unknown) => showFailure(error, `Failed to ${action} ${entityName}`),
  };
}

/** The options of a row's follow and unfollow. */
export function useRowAnswers(params: TrackAndToastParams) {
  const { track, toast } = useTrackAndToast(params);
  return (action: 'follow' | 'unfollow') => ({
    onSuccess: () => track(action),
    onError: (error: unknown) => toast(action, error),
  });
}
