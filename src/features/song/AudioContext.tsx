import { dequal } from 'dequal';
import { useSegments } from 'expo-router';
import { createContext, type PropsWithChildren, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { loadSound, onVolumeChange, prepareSoundOutput } from '@/platform/media/sound';
import type { Sound } from '@/platform/media/soundTypes';

interface AudioPlayer {
  /** Whether sound is wanted. What is loaded follows it, and so does what is loaded next. */
  isPlaying: boolean;
  setIsPlaying: (isPlaying: boolean) => void;
  play: () => void;
  pause: () => void;
  togglePlaying: () => void;
  /** Loads a sound in place of the last one; without an address there is none. */
  setSourceUri: (uri?: string, isLooping?: boolean) => Promise<void>;
}

type Request = { uri?: string; isLooping: boolean };

const AudioContext = createContext<AudioPlayer | null>(null);

const TRY_AGAIN_MS = 3000;

/** Songs go on from the explore cards to an event and what belongs to it, and nowhere else. */
const MUSICAL_ROUTES = ['explore', 'e', 'f'];

/** Pauses when the last musical screen is left. The player does it for all of them: one that is gone sees no route. */
function usePauseOnUnmount(setIsPlaying: AudioPlayer['setIsPlaying']) {
  const segments: string[] = useSegments();
  const isOnMusicalRoute = segments.some((segment) => MUSICAL_ROUTES.includes(segment));

  useEffect(() => {
    if (!isOnMusicalRoute) setIsPlaying(false);
  }, [isOnMusicalRoute, setIsPlaying]);
  return { isOnMusicalRoute };
}

/** The one player of the app: one sound at a time, wherever it was asked for. */
export function AudioContextProvider({ children }: PropsWithChildren) {
  const [isPlaying, setIsPlaying] = useState(false);
  const [sound, setSound] = useState<Sound>();
  const lastRequest = useRef<Request>(undefined);
  const failedRequest = useRef<Request>(undefined);
  const { isOnMusicalRoute } = usePauseOnUnmount(setIsPlaying);

  useEffect(() => {
    prepareSoundOutput().catch(() => {}); // the phone's own settings then hold
  }, []);

  useEffect(() => {
    if (isPlaying) sound?.play();
    else sound?.pause();
  }, [sound, isPlaying]);

  useEffect(() => () => sound?.remove(), [sound]);

  const loadWhatFailed = useEffectEvent(() => {
    const { uri, isLooping } = failedRequest.current ?? {};
    if (uri) void setSourceUri(uri, isLooping);
  });
  useEffect(() => {
    if (!isPlaying) return;
    loadWhatFailed();
    const timer = setInterval(() => loadWhatFailed(), TRY_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isPlaying]);

  useEffect(() => {
    // Elsewhere a volume key would start a song that no button can stop.
    if (isOnMusicalRoute) return onVolumeChange(() => setIsPlaying(true));
  }, [isOnMusicalRoute]);

  async function setSourceUri(uri?: string, isLooping = false) {
    const request = { uri, isLooping };
    if (dequal(request, lastRequest.current)) return; // the same sound goes on where it is
    lastRequest.current = request;
    failedRequest.current = undefined;
    if (!uri) return setSound(undefined);

    const loaded = await loadSound(uri, { isLooping, onEnd: () => setIsPlaying(false) }).catch(() => undefined);
    if (request !== lastRequest.current) loaded?.remove();
    else if (loaded) setSound(loaded);
    else {
      // The sound before it stays, and this one may be asked for again.
      lastRequest.current = undefined;
      failedRequest.current = request;
    }
  }

  return (
    <AudioContext
      value={{
        isPlaying,
        setIsPlaying,
        play: () => setIsPlaying(true),
        pause: () => setIsPlaying(false),
        togglePlaying: () => setIsPlaying((current) => !current),
        setSourceUri,
      }}
    >
      {children}
    </AudioContext>
  );
}

export function useAudioContext() {
  const player = useContext(AudioContext);
  if (!player) throw new Error('useAudioModeContext must be used within a AudioModeContextProvider');
  return player;
}
