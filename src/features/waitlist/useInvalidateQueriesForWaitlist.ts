import { happened } from '@/services/api/happened';

/** To be called when somebody has joined a waitlist, left it or settled an offer. */
export const useInvalidateQueriesForWaitlist = () => () => void happened('waitlistChanged');
