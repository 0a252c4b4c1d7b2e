import type { Sound, SoundOptions } from './soundTypes';

export const prepareSoundOutput = async () => {};

export const loadSound = (uri: string, { isLooping, onEnd }: SoundOptions) =>
  new Promise<Sound>((resolve, reject) => {
    const player = new Audio(uri);
    player.loop = isLooping;
    player.onended = () => {
      player.currentTime = 0;
      onEnd();
    };
    player.onerror = () => reject(new Error('The sound could not be loaded'));
    // Safari loads no more than this before the first `play()`.
    player.onloadedmetadata = () =>
      resolve({
        // Browsers play nothing before the first touch of a page.
        play: () => void player.play().catch(() => {}),
        pause: () => player.pause(),
        remove() {
          player.pause();
          player.removeAttribute('src');
          player.load();
        },
      });
  });

/** Browsers don't tell when the volume changes. */
export const onVolumeChange = (_listener: () => void) => () => {};
