type RefusalCode = 'NOT_FOUND' | 'FORBIDDEN' | 'BAD_REQUEST' | 'CONFLICT' | 'TOO_MANY_REQUESTS';

/** A rule says no. The message is shown to people. */
export class Refusal extends Error {
  constructor(
    readonly code: RefusalCode,
    message: string,
  ) {
    super(message);
  }
}

/** What belongs to somebody else is refused like this too: the answer must not tell that it exists. */
export const notFound = (what: string) => new Refusal('NOT_FOUND', `We couldn't find that ${what}.`);
