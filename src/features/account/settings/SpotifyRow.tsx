import { useState } from 'react';
import { useCheckSpotifyAuthStatus } from '@/features/spotify/useCheckSpotifyAuthStatus';
import { useConnectSpotify } from '@/features/spotify/useConnectSpotify';
import { alert } from '@/platform/dialogs/alert';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { SwitchRow } from '../forms/rows';

const useDisconnectSpotify = () =>
  useWrite(trpc.spotifyOAuth.disconnectSpotify.mutationOptions(), { changes: 'spotifyChanged' });

export function SpotifyRow() {
  const { trackSpotifySettingsAction } = useTrackRudderStackEvent();
  const { showFailure } = useToast();
  const status = useCheckSpotifyAuthStatus();
  const disconnection = useDisconnectSpotify();
  const [isConnecting, setConnecting] = useState(false);
  const { promptAsync, isReady } = useConnectSpotify({
    redirectPath: 'account/accountSettings',
    onSuccess: () => void status.refetch({ cancelRefetch: false }).then(() => setConnecting(false)),
    onError: () => setConnecting(false),
  });

  function connect() {
    if (!isReady || isConnecting) return;
    void trackSpotifySettingsAction({ params: { action: 'connect' } });
    setConnecting(true);
    void promptAsync();
  }

  function disconnect() {
    void trackSpotifySettingsAction({ params: { action: 'disconnect' } });
    disconnection.mutateAsync().catch((error) => showFailure(error, 'Failed to disconnect Spotify'));
  }

  const askToDisconnect = () =>
    alert('Disconnect Spotify?', "You'll stop getting event recommendations based on what you listen to.", [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Disconnect', style: 'destructive', onPress: disconnect },
    ]);

  return (
    <SwitchRow
      label="Connect Spotify"
      toolTipText="We use your listening history to recommend events that match your music taste."
      value={!!status.data?.isConnected || isConnecting}
      loading={isConnecting || disconnection.isPending || !status.data}
      onChange={(isOn) => (isOn ? connect() : askToDisconnect())}
    />
  );
}
