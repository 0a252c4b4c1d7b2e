/** People wait in line at the door, so its calls time out early. */
export const DOOR_QUERY = { trpc: { context: { timeoutMs: 10_000 } } };

/** Staff whose PIN was removed are signed out by their next call, whatever else its screen does about a failure. */
export const DOOR_MUTATION = { ...DOOR_QUERY, meta: { endsRefusedSession: true } };
