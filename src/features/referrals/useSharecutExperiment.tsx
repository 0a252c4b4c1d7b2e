import { useQuery } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { ExperimentKey } from '@/domain/featureFlags';
import { isSharecutRefPath, SHARECUT_KEY } from '@/domain/links/referrals';
import { trpc } from '@/services/api/trpc';
import { useExperiment } from '@/services/flags/useExperiment';
import { VexoSecureStore } from '@/services/session/secureStore';
import { callSentry } from '@/services/telemetry/sentry';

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

type PlaylistOptions = { enabled: boolean; gcTime?: number; refetchOnMount?: boolean };

/** Switched off, the query asks about nothing, and so has no answer, not even one that it was given before. */
const useCheckEventInPlaylist = (input: { eventId: string; slug: string }, options: PlaylistOptions) =>
  useQuery(
    trpc.events.playlists.checkEventInPlaylist.queryOptions(options.enabled ? input : { eventId: '', slug: '' }, {
      ...options,
      meta: { handlesErrors: true },
    }),
  );
