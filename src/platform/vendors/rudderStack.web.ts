import type { RudderStackClient } from './rudderStack';

export const rudderStack: RudderStackClient | null = null;
