import type { AccountOrder } from './AccountOrder';

export const hasEnded = ({ endUtc }: AccountOrder) => Date.parse(endUtc) < Date.now();
