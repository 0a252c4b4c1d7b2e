import { readTexts, useReportedParams } from '../reportedParams';

const read = readTexts('orderId');

export const useOrderSearchParams = () => useReportedParams('useOrderSearchParams', read);
