export const ms = (time) => `${Math.round(time)} ms`;
export const perSecond = ({ speed }) => `${speed.toFixed(1)} frames a second`;
/** A list without rows is drawn fast, too. */
export const withRows = (frames) => `${perSecond(frames)}, ${Math.floor(100 * frames.filled)} % of them filled`;

/** The best of a few attempts: what else the machine does only ever adds to a time. */
export async function best(attempt, attempts = 3) {
  const times = [];
  for (let count = 0; count < attempts; count++) times.push(await attempt());
  return Math.min(...times);
}
