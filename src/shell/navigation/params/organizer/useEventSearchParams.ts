import { readTexts, useReportedParams } from '../reportedParams';

const read = readTexts('eventId');

export const useEventSearchParams = () => useReportedParams('useEventSearchParams', read);
