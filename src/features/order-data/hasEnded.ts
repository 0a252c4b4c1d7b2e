import type { AccountOrder } from './AccountOrder';

export const hasEnded = ({ endUtc }: AccountOrder, now: Date) => new Date(endUtc) < now;
