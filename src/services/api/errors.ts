type CallError =
  { message?: string; data?: { code?: string } | null; meta?: { isTimeout?: boolean } | null } | null | undefined;

/** The server's code of a failed call, such as "NOT_FOUND"; undefined when no answer of the server came. */
export const getErrorCode = (error: unknown) => (error as CallError)?.data?.code;

export const isTimeout = (error: unknown) => !!(error as CallError)?.meta?.isTimeout;

/** For a write whose person has signed out: how it ended is nobody else's business. */
export class SenderHasLeft extends Error {}

const REFUSALS = ['NOT_FOUND', 'FORBIDDEN', 'UNAUTHORIZED', 'BAD_REQUEST'];

/** The server has decided: asking again brings the same answer. */
export const isRefusal = (error: unknown) => REFUSALS.includes(getErrorCode(error) ?? '');

/** Says what to do about a failed call. The server's messages are written for people. */
export const explainFailure = (error: unknown) =>
  (getErrorCode(error) && (error as CallError)?.message) || 'Check your connection and try again.';
