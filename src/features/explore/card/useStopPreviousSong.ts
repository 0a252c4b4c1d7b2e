import { useEffect, useEffectEvent } from 'react';
import { useAudioContext } from '@/features/song/AudioContext';

/** Stops the song of the card before, each time that this turns true. */
export function useStopPreviousSong(isDue: boolean) {
  const { setSourceUri } = useAudioContext();
  const stopSong = useEffectEvent(() => void setSourceUri(undefined));
  useEffect(() => {
    if (isDue) stopSong();
  }, [isDue]);
}
