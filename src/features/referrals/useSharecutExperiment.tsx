import { useQuery } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { ExperimentKey, isSharecutRefPath, SHARECUT_KEY } from '@/domain';
import { trpc } from '@/services/api/trpc';
import { useExperiment } from '@/services/flags/useExperiment';
import { VexoSecureStore } from '@/services/session/secureStore';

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

export function SharecutExperimentProvider({ children }: PropsWithChildren) {
  const [slug, setSlug] = useState('');
  const [eventId, setEventId] = useState('');
  const experiment = useExperiment({ experimentKey: ExperimentKey.OPEN_SHARECUT_V2 });
  const mayTakePart = !!experiment.value && isSharecutRefPath(slug);

  useEffect(() => {
    void VexoSecureStore.getItem(SHARECUT_KEY).then((stored) => typeof stored === 'string' && setSlug(stored));
  }, []);

  const { data } = useQuery(
    trpc.events.playlists.checkEventInPlaylist.queryOptions(
      { eventId, slug },
      { enabled: mayTakePart && !!eventId, refetchOnMount: false, meta: { handlesErrors: true } },
    ),
  );
  const isInPlaylist = data?.exists ?? false;

  async function setSharecutKey(next: string) {
    // The days count from the first visit.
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
