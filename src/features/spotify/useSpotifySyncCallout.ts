import { useEffect, useState } from 'react';
import { useNow } from '@/platform/device/useNow';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import {
  addDismissal,
  getDismissalState,
  isDismissalCooldownMet,
  type SpotifyCalloutDismissalState,
} from './calloutDismissals';
import { useCanConnectSpotify, useCheckSpotifyAuthStatus } from './useCheckSpotifyAuthStatus';

/** Whether to invite this person to connect Spotify. */
export function useSpotifySyncCallout() {
  const now = useNow();
  const { auth } = useSession();
  const userId = accountIdOf(auth);
  const canConnect = useCanConnectSpotify();
  const status = useCheckSpotifyAuthStatus({ enabled: canConnect });
  const [read, setRead] = useState<{ userId: string; state: SpotifyCalloutDismissalState }>();
  const dismissals = read?.userId === userId ? read?.state : undefined;

  useEffect(() => {
    if (userId) void getDismissalState(userId).then((state) => setRead({ userId, state }));
  }, [userId]);

  const isDue = !!dismissals && isDismissalCooldownMet(dismissals, now);
  return {
    shouldShow: canConnect && isDue && status.isSuccess && !status.data.isConnected,
    isLoading: !dismissals || status.isLoading,
    refetchStatus: status.refetch,
    async dismiss() {
      if (userId) setRead({ userId, state: await addDismissal(userId) });
    },
  };
}
