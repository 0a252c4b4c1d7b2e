const RATE = 32_000;

/** Sound as samples between -1 and 1. It wraps around at the end, so that tails ring into the next round. */
export class Tape {
  readonly samples: Float32Array;

  constructor(readonly seconds: number) {
    this.samples = new Float32Array(Math.round(seconds * RATE));
  }

  /** Adds a sound that begins at `at` seconds; `wave` gives its value after so many seconds. */
  add(at: number, length: number, wave: (time: number) => number) {
    const start = Math.round(at * RATE);
    const count = Math.round(length * RATE);
    for (let index = 0; index < count; index++) {
      this.samples[(start + index) % this.samples.length] += wave(index / RATE);
    }
  }
}

const TURN = 2 * Math.PI;
export const frequency = (note: number) => 440 * 2 ** ((note - 69) / 12);

/** A soft start and an end without a click. */
const envelope = (
  time: number,
  { attack = 0.005, decay, length }: { attack?: number; decay: number; length: number },
) => Math.min(1, time / attack) * Math.exp(-time / decay) * Math.min(1, (length - time) / 0.02);

export const kick = (time: number) =>
  Math.sin(TURN * (48 * time + (70 / 28) * (1 - Math.exp(-28 * time)))) *
  envelope(time, { attack: 0.001, decay: 0.13, length: 0.4 });

let noise = 1;
const hiss = () => {
  noise = (noise * 16_807) % 2_147_483_647;
  return (noise / 2_147_483_647) * 2 - 1;
};

export const hat = (decay: number) => {
  let last = 0;
  return (time: number) => {
    const value = hiss();
    const bright = value - last;
    last = value;
    return bright * envelope(time, { attack: 0.001, decay, length: 0.3 });
  };
};

export const clap = (time: number) =>
  hiss() *
  envelope(time, { attack: 0.002, decay: 0.07, length: 0.3 }) *
  (time < 0.03 ? 0.5 + 0.5 * Math.cos(TURN * 90 * time) : 1);

export const bass = (note: number, length: number) => (time: number) => {
  const phase = TURN * frequency(note) * time;
  return (
    (Math.sin(phase) + 0.35 * Math.sin(2 * phase) + 0.12 * Math.sin(3 * phase)) *
    envelope(time, { decay: 0.35, length })
  );
};

/** An electric piano: a sine whose brightness fades faster than its loudness. */
export const keys =
  (note: number, length: number, decay = 0.9) =>
  (time: number) => {
    const phase = TURN * frequency(note) * time;
    const bell = 1.6 * Math.exp(-time / 0.18);
    const tremolo = 1 + 0.18 * Math.sin(TURN * 4.2 * time);
    return Math.sin(phase + bell * Math.sin(2 * phase)) * tremolo * envelope(time, { decay, length });
  };

/** 16 bits, one channel. */
export function toWav({ samples }: Tape): Buffer {
  const loudest = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0.001);
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  for (const [index, value] of samples.entries()) {
    file.writeInt16LE(Math.round(Math.tanh((value / loudest) * 1.15) * 30_000), 44 + index * 2);
  }
  return file;
}
