export const ms = (time) => `${Math.round(time)} ms`;
export const perSecond = (frames) => `${frames.toFixed(1)} frames a second`;

/** The best of a few attempts: what else the machine does only ever adds to a time. */
export async function best(attempt, attempts = 3) {
  const times = [];
  for (let count = 0; count < attempts; count++) times.push(await attempt());
  return Math.min(...times);
}
