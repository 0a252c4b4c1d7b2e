import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useAudioContext } from '@/features/song/AudioContext';

/** Has the app's player hold this song while the editor is in front, and fall silent when it is left. */
export function usePreview(previewLink: string | undefined) {
  const { isPlaying, togglePlaying, setSourceUri, pause } = useAudioContext();
  const isFocused = useIsFocused();

  const load = useEffectEvent(setSourceUri);
  useEffect(() => {
    if (isFocused) void load(previewLink);
  }, [isFocused, previewLink]);

  const silence = useEffectEvent(pause);
  useEffect(() => (isFocused ? () => silence() : undefined), [isFocused]);

  return { isPlaying, togglePlaying };
}
