import { bass, clap, hat, keys, kick, Tape, toWav } from './synth';

const BEAT = 60 / 118;
const BAR = 4 * BEAT;

/** Slow house over four chords, eight bars that begin again without a seam. */
function lowWaterLights(): Buffer {
  const tape = new Tape(8 * BAR);
  const chords = [
    { root: 33, notes: [57, 60, 64, 67] },
    { root: 29, notes: [57, 60, 64, 65] },
    { root: 36, notes: [55, 59, 60, 64] },
    { root: 31, notes: [55, 58, 62, 65] },
  ];
  const gain = (level: number, wave: (time: number) => number) => (time: number) => level * wave(time);

  for (let bar = 0; bar < 8; bar++) {
    const start = bar * BAR;
    const { root, notes } = chords[Math.floor(bar / 2)];
    for (let beat = 0; beat < 4; beat++) {
      tape.add(start + beat * BEAT, 0.4, gain(0.95, kick));
      tape.add(start + (beat + 0.5) * BEAT, 0.3, gain(0.16, hat(0.07)));
      tape.add(start + (beat + 0.25) * BEAT, 0.3, gain(0.05, hat(0.02)));
      tape.add(start + (beat + 0.75) * BEAT, 0.3, gain(0.07, hat(0.02)));
      if (beat % 2) tape.add(start + beat * BEAT, 0.3, gain(0.2, clap));
    }
    for (const [step, length, interval] of [
      [0.5, 0.5, 0],
      [1.5, 0.4, 0],
      [2.25, 0.25, 12],
      [2.5, 0.5, 0],
      [3.5, 0.4, 7],
    ]) {
      tape.add(start + step * BEAT, length * BEAT, gain(0.5, bass(root + interval, length * BEAT)));
    }
    for (const step of [0, 1.5, 2.75]) {
      for (const note of notes) tape.add(start + step * BEAT, 1.4, gain(0.13, keys(note, 1.4, 0.55)));
    }
    const melody = bar % 2 ? [76, 74, 72, 67] : [72, 74, 76, 79];
    for (const [index, note] of melody.entries()) {
      const at = start + (index * 0.75 + 0.5) * BEAT;
      tape.add(at, 1.6, gain(0.12, keys(note, 1.6, 0.7)));
      tape.add(at + 0.75 * BEAT, 1.6, gain(0.045, keys(note, 1.6, 0.7))); // an echo
    }
  }
  return toWav(tape);
}

const songs: Record<string, () => Buffer> = { 'low-water-lights': lowWaterLights };
const played = new Map<string, Buffer>();

export function songFile(name: string): Buffer | undefined {
  if (!played.has(name) && Object.hasOwn(songs, name)) played.set(name, songs[name]());
  return played.get(name);
}
