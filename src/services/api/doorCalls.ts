/** People wait in line at the door, so its calls time out early. */
export const DOOR_CALL = { trpc: { context: { timeoutMs: 10_000 } } };
