import { useEffect, useState } from 'react';
import { ExperimentKey } from '@/domain/featureFlags';
import { isSharecutRefPath, SHARECUT_KEY } from '@/domain/links/referrals';
import { useExperiment } from '@/services/flags/useExperiment';
import { VexoSecureStore } from '@/services/session/secureStore';
import { useCheckEventInPlaylist } from '../useCheckEventInPlaylist';

/** The experiment as it holds for one event: only for who came by a Sharecut playlist that holds that event. */
export function useOpenSharecutExperiment(eventId: string, pageSlug: string) {
  const [slug, setSlug] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page may have been reached by another playlist
  useEffect(() => {
    const loadStoredKey = async () => setSlug(String((await VexoSecureStore.getItem(SHARECUT_KEY)) ?? ''));
    void loadStoredKey();
  }, [pageSlug]);

  const { data } = useCheckEventInPlaylist({ eventId, slug }, { enabled: !!slug && !!eventId });
  return useExperiment({
    experimentKey: ExperimentKey.OPEN_SHARECUT_V2,
    enabled: isSharecutRefPath(slug) && !!data?.exists,
  });
}
