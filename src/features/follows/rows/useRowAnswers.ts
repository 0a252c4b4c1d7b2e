import { type TrackAndToastParams, useTrackAndToast } from '../useTrackAndToast';

/** The options of a row's follow and unfollow. */
export function useRowAnswers(params: TrackAndToastParams) {
  const { track, toast } = useTrackAndToast(params);
  return (action: 'follow' | 'unfollow') => ({
    onSuccess: () => track(action),
    onError: (error: unknown) => toast(action, error),
  });
}
