import { DAY_MS } from '../units';

export const PAYLINK_EXPIRATION_TIME_MS = 30 * DAY_MS;

export const PAYLINK_STATUS_PAID = 'paid';
export const PAYLINK_STATUS_CANCELLED = 'cancelled';
export const PAYLINK_STATUS_AWAITING_PAYMENT = 'awaiting_payment';
export const PAYLINK_STATUSES = [
  PAYLINK_STATUS_PAID,
  PAYLINK_STATUS_CANCELLED,
  PAYLINK_STATUS_AWAITING_PAYMENT,
] as const;
