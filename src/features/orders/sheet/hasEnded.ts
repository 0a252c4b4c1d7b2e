import type { AccountOrder } from '@/features/order-data/AccountOrder';

export const hasEnded = ({ endUtc }: AccountOrder) => Date.parse(endUtc) < Date.now();
