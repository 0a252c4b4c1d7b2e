import { bass, clap, hat, keys, kick, Tape, toWav } from './synth';

/** Slow house over four chords, eight bars that begin again without a seam. */
function house(beatsPerMinute: number, semitones: number): Buffer {
  const beat = 60 / beatsPerMinute;
  const tape = new Tape(8 * 4 * beat);
  const chords = [
    { root: 33, notes: [57, 60, 64, 67] },
    { root: 29, notes: [57, 60, 64, 65] },
    { root: 36, notes: [55, 59, 60, 64] },
    { root: 31, notes: [55, 58, 62, 65] },
  ];
  const gain = (level: number, wave: (time: number) => number) => (time: number) => level * wave(time);

  for (let bar = 0; bar < 8; bar++) {
    const start = bar * 4 * beat;
    const { root, notes } = chords[Math.floor(bar / 2)];
    for (let count = 0; count < 4; count++) {
      tape.add(start + count * beat, 0.4, gain(0.95, kick));
      tape.add(start + (count + 0.5) * beat, 0.3, gain(0.16, hat(0.07)));
      tape.add(start + (count + 0.25) * beat, 0.3, gain(0.05, hat(0.02)));
      tape.add(start + (count + 0.75) * beat, 0.3, gain(0.07, hat(0.02)));
      if (count % 2) tape.add(start + count * beat, 0.3, gain(0.2, clap));
    }
    for (const [step, length, interval] of [
      [0.5, 0.5, 0],
      [1.5, 0.4, 0],
      [2.25, 0.25, 12],
      [2.5, 0.5, 0],
      [3.5, 0.4, 7],
    ]) {
      tape.add(start + step * beat, length * beat, gain(0.5, bass(root + interval + semitones, length * beat)));
    }
    for (const step of [0, 1.5, 2.75]) {
      for (const note of notes) tape.add(start + step * beat, 1.4, gain(0.13, keys(note + semitones, 1.4, 0.55)));
    }
    const melody = bar % 2 ? [76, 74, 72, 67] : [72, 74, 76, 79];
    for (const [index, note] of melody.entries()) {
      const at = start + (index * 0.75 + 0.5) * beat;
      tape.add(at, 1.6, gain(0.12, keys(note + semitones, 1.6, 0.7)));
      tape.add(at + 0.75 * beat, 1.6, gain(0.045, keys(note + semitones, 1.6, 0.7))); // an echo
    }
  }
  return toWav(tape);
}

const songs: Record<string, () => Buffer> = {
  'low-water-lights': () => house(118, 0),
  'harbour-lights': () => house(124, 3),
  'safe-harbour': () => house(104, -2),
  'night-swim': () => house(130, -4),
  'eleven-folds': () => house(96, 5),
  'velvet-rope': () => house(112, 1),
};
const played = new Map<string, Buffer>();

export function songFile(name: string): Buffer | undefined {
  if (!played.has(name) && Object.hasOwn(songs, name)) played.set(name, songs[name]());
  return played.get(name);
}
