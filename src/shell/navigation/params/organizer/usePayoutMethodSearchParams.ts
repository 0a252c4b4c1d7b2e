import { readTexts, useReportedParams } from '../reportedParams';

const read = readTexts('payoutMethodId');

export const usePayoutMethodSearchParams = () => useReportedParams('usePayoutMethodSearchParams', read);
