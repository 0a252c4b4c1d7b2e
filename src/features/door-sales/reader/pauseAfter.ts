export const LONGEST_PAUSE_MS = 15_000;

/** A reader that fails at once would otherwise be asked without end: none, 1, 2, 4, 8, then 15 seconds. */
export const pauseAfter = (failures: number) => (failures ? Math.min(1000 * 2 ** (failures - 1), LONGEST_PAUSE_MS) : 0);
