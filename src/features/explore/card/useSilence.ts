import { useEffect, useEffectEvent } from 'react';
import { useAudioContext } from '@/features/song/AudioContext';

/** Drops the song of the card before, each time this turns true. */
export function useSilence(isWanted: boolean) {
  const { setSourceUri } = useAudioContext();
  const dropSong = useEffectEvent(() => void setSourceUri(undefined));
  useEffect(() => {
    if (isWanted) dropSong();
  }, [isWanted]);
}
