import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import { VolumeManager } from 'react-native-volume-manager';
import type { Sound, SoundOptions } from './soundTypes';

/** Sounds play with a silenced phone too, beside those of other apps, and end when the app is left. */
export const prepareSoundOutput = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
    interruptionMode: Platform.OS === 'android' ? 'duckOthers' : 'mixWithOthers',
  });

/** Settles when the sound can be played, and fails when it can't be had. */
export const loadSound = (uri: string, { isLooping, onEnd }: SoundOptions) =>
  new Promise<Sound>((resolve, reject) => {
    // On iOS a pause would otherwise end the audio session: the videos that play too halt, and volume keys go unheard.
    const player = createAudioPlayer({ uri }, { keepAudioSessionActive: true });
    player.loop = isLooping;
    let hasLoaded = false;
    const sound: Sound = {
      play() {
        try {
          player.play();
        } catch {
          // An iPhone in a call gives the app no sound.
        }
      },
      pause: () => player.pause(),
      remove() {
        updates.remove();
        // expo-audio's `remove` only forgets a player, which would play on until its memory is collected.
        player.pause();
        player.remove();
        player.release();
      },
    };
    const updates = player.addListener('playbackStatusUpdate', (status) => {
      if (status.error && !hasLoaded) {
        sound.remove();
        return reject(new Error(status.error));
      }
      hasLoaded ||= status.isLoaded;
      if (hasLoaded) resolve(sound);
      if (status.didJustFinish && !isLooping) {
        player.pause(); // Android would play on from the start
        void player.seekTo(0).then(onEnd);
      }
    });
  });

/** Tells of each change of the phone's volume, but not of a call's. Returns how to stop. */
export function onVolumeChange(listener: () => void) {
  const subscription = VolumeManager.addVolumeListener(({ type }) => type !== 'call' && listener());
  // On iOS react-native-volume-manager, when first used, changes the app's output to one that a silenced phone mutes.
  prepareSoundOutput().catch(() => {});
  return () => subscription.remove();
}
