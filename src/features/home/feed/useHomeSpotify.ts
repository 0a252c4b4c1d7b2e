import { useState } from 'react';
import { useCanConnectSpotify, useCheckSpotifyAuthStatus } from '@/features/spotify/useCheckSpotifyAuthStatus';
import { useConnectSpotify, useSyncSpotifyAccount } from '@/features/spotify/useConnectSpotify';
import { useSpotifySyncCallout } from '@/features/spotify/useSpotifySyncCallout';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';

/** Spotify's part in the home feed. */
export function useHomeSpotify() {
  const { trackSpotifyCalloutAction } = useTrackRudderStackEvent();
  const { data: status } = useCheckSpotifyAuthStatus({ enabled: useCanConnectSpotify() });
  const { mutate: sync } = useSyncSpotifyAccount();
  const { shouldShow, dismiss } = useSpotifySyncCallout();
  const [hasJustConnected, setJustConnected] = useState(false);
  const { promptAsync, isReady, isConnecting } = useConnectSpotify({
    redirectPath: 'home',
    onSuccess: () => setJustConnected(true),
  });

  const callout = {
    isConnecting,
    onConnect() {
      if (!isReady || isConnecting) return;
      void trackSpotifyCalloutAction({ params: { action: 'connect' } });
      void promptAsync();
    },
    onDismiss() {
      void trackSpotifyCalloutAction({ params: { action: 'dismiss' } });
      void dismiss();
    },
  };

  return {
    callout: shouldShow ? callout : undefined,
    /** The taste that was just connected is shown in the call-out's place. */
    promotesTaste: hasJustConnected && !shouldShow,
    syncIfConnected() {
      if (status?.isConnected) sync();
    },
  };
}
