import { readTexts, useReportedParams } from '../reportedParams';

const read = readTexts('eventId', 'groupId');

export const useEventGroupSearchParams = () => useReportedParams('useEventGroupSearchParams', read);
