import { isFilledText } from '../reportedParams';
import { type RawParams, useRouteParams } from '../routeParams';

const read = ({ eventId, groupId }: RawParams) => ({
  eventId: isFilledText(eventId) ? eventId : undefined,
  groupId: isFilledText(groupId) ? groupId : undefined,
});

/** For layouts, which also draw while their parameters are not there yet. */
export const useSafeEventGroupSearchParams = () => useRouteParams(read);
