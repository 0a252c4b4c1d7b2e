/** A sound that has loaded. */
export interface Sound {
  play: () => void;
  pause: () => void;
  /** Stops the sound for good and frees its memory. */
  remove: () => void;
}

export interface SoundOptions {
  isLooping: boolean;
  /** Runs when a sound that doesn't loop has played to its end. It then stands at its start again. */
  onEnd: () => void;
}
