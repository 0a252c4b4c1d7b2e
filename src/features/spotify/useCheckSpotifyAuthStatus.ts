import { useQuery } from '@tanstack/react-query';
import { FeatureFlag } from '@/domain/featureFlags';
import { trpc } from '@/services/api/trpc';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useSession } from '@/services/session/SessionContext';

/** Only accounts can connect Spotify, and only while its gate is on. */
export function useCanConnectSpotify() {
  const { value: isGateOn } = useFeatureGate({ featureFlagKey: FeatureFlag.SPOTIFY_MOBILE_OAUTH });
  const { isAccountSession } = useSession();
  return isGateOn && isAccountSession;
}

export const useCheckSpotifyAuthStatus = ({ enabled = true } = {}) =>
  useQuery(trpc.spotifyOAuth.checkSpotifyAuthStatus.queryOptions(undefined, { enabled }));
