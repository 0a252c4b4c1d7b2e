import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { ExperimentKey } from '@/domain/featureFlags';
import { isSharecutRefPath, SHARECUT_KEY } from '@/domain/links/referrals';
import { useExperiment } from '@/services/flags/useExperiment';
import { VexoSecureStore } from '@/services/session/secureStore';
import { callSentry } from '@/services/telemetry/sentry';
import { useCheckEventInPlaylist } from './useCheckEventInPlaylist';

interface SharecutExperiment {
  /** This person came by a Sharecut playlist that holds the event on screen. */
  value: boolean;
  isInPlaylist: boolean;
  name: string;
  ruleID: string;
  /** Tells which event is on screen. */
  setEventId: (eventId: string) => void;
  /** Remembers the playlist that a person came by. Slugs of other playlists change nothing. */
  setSharecutKey: (slug: string) => Promise<void>;
}

const SharecutExperimentContext = createContext<SharecutExperiment>({
  value: false,
  isInPlaylist: false,
  name: '',
  ruleID: '',
  setEventId: () => {},
  setSharecutKey: async () => {},
});

const TWO_DAYS_IN_SECONDS = 48 * 60 * 60;
const TEN_MINUTES = 10 * 60 * 1000;

async function loadSharecutKey() {
  const key = (await VexoSecureStore.getItem(SHARECUT_KEY)) ?? '';
  if (typeof key === 'string') return key;
  console.warn('[SharecutContext] Unexpected type from SecureStore:', key);
  const context = { level: 'warning' as const, extra: { key, keyType: typeof key } };
  callSentry((sentry) => sentry.captureMessage('Unexpected type from SecureStore in SharecutContext', context));
  return '';
}

export function SharecutExperimentProvider({ children }: PropsWithChildren) {
  const [slug, setSlug] = useState('');
  const [eventId, setEventId] = useState('');
  const experiment = useExperiment({ experimentKey: ExperimentKey.OPEN_SHARECUT_V2 });
  const mayTakePart = !!experiment.value && isSharecutRefPath(slug);

  useEffect(() => {
    // A playlist that was opened meanwhile is the newer one.
    void loadSharecutKey().then((stored) => setSlug((newer) => newer || stored));
  }, []);

  const { data } = useCheckEventInPlaylist(
    { eventId, slug },
    { enabled: mayTakePart && !!eventId, gcTime: TEN_MINUTES, refetchOnMount: false },
  );
  const isInPlaylist = data?.exists ?? false;

  async function setSharecutKey(next: string) {
    // The two days count from the first visit, so a later one doesn't store the playlist again.
    if (!isSharecutRefPath(next) || next === (await VexoSecureStore.getItem(SHARECUT_KEY))) return;
    await VexoSecureStore.setItem(SHARECUT_KEY, next, TWO_DAYS_IN_SECONDS);
    setSlug(next);
  }

  return (
    <SharecutExperimentContext
      value={{
        value: mayTakePart && isInPlaylist,
        isInPlaylist,
        name: experiment.name,
        ruleID: experiment.ruleID,
        setEventId,
        setSharecutKey,
      }}
    >
      {children}
    </SharecutExperimentContext>
  );
}

export const useSharecutExperiment = () => useContext(SharecutExperimentContext);
