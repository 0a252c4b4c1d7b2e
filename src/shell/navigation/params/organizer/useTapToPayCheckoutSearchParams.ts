import { readTexts, useReportedParams } from '../reportedParams';

const read = readTexts('eventId', 'groupId');

export const useTapToPayCheckoutSearchParams = () => useReportedParams('useTapToPayCheckoutSearchParams', read);
