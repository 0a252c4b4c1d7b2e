import { Volume2, VolumeX } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { openWebsite } from '@/shell/sharing/openLinks';
import { haptic } from '@/ui/foundation/press/haptics';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useAudioContext } from './AudioContext';
import { MusicalNotes } from './MusicalNotes';

interface Props {
  /** The audio preview. */
  uri: string;
  /** The song's page in the music service, opened by a long press. */
  link?: string;
  /** Loads the song when it turns true. */
  inViewport: boolean;
  size?: number;
}

/** Turns an event's song on and off. */
export function SpotifySongComponent({ uri, link, inViewport, size = 40 }: Props) {
  const { isPlaying, togglePlaying, setSourceUri } = useAudioContext();
  const load = useEffectEvent((address: string) => void setSourceUri(address, true));
  const Speaker = isPlaying ? Volume2 : VolumeX;

  useEffect(() => {
    if (inViewport) load(uri);
  }, [inViewport, uri]);

  const openSong = () => {
    if (!link) return;
    haptic('medium');
    tryToOpen(openWebsite(link));
  };

  return (
    <View style={{ width: size, height: size }}>
      {inViewport && <MusicalNotes />}
      <PressableScaled
        aria-label="Song"
        aria-pressed={isPlaying}
        scaleTo={0.95}
        mass={0.01}
        withHaptic
        onPress={togglePlaying}
        onLongPress={openSong}
      >
        <Speaker size={size} color={Colors.grey} />
      </PressableScaled>
    </View>
  );
}
