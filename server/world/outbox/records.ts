import type { Instant } from '../instants';

/** What would have left the house. It holds codes: it is never logged. */
export type SentMessage = {
  kind: 'mail' | 'text';
  to: string;
  /** Whoever answers a mail writes to this person. */
  replyTo?: string;
  subject?: string;
  body: string;
  sentAt: Instant;
};

export const outboxTables = () => ({
  outbox: [] as SentMessage[],
});
