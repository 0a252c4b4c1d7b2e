import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import type { OpenEvent } from '@/features/event-data/EventPageData';
import { useAudioContext } from '@/features/song/AudioContext';
import { SpotifySongComponent } from '@/features/song/SpotifySongComponent';
import { IconSizing } from '@/ui/foundation/tokens/measures';

/** The page on top has the player. One without a song has no button to stop the last page's, so it ends it. */
export function EventSong({ song }: Pick<OpenEvent['eventData'], 'song'>) {
  const isFocused = useIsFocused();
  const { setSourceUri } = useAudioContext();
  const silence = useEffectEvent(() => void setSourceUri());
  const uri = song?.previewLink;

  useEffect(() => {
    if (isFocused && !uri) silence();
  }, [isFocused, uri]);

  return !!uri && <SpotifySongComponent inViewport={isFocused} link={song.link} uri={uri} size={IconSizing.L} />;
}
