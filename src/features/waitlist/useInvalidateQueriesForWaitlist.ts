import { happened } from '@/services/api/happened';

/** Somebody has joined a waitlist, left it or settled an offer. */
export const useInvalidateQueriesForWaitlist = () => () => void happened('waitlistChanged');
