import { isFilledText } from '../reportedParams';
import { type RawParams, useRouteParams } from '../routeParams';

const read = ({ eventId, groupId }: RawParams) => ({
  eventId: isFilledText(eventId) ? eventId : undefined,
  groupId: isFilledText(groupId) ? groupId : undefined,
});

/** Layouts are drawn before their parameters are there, so here both may be missing. */
export const useSafeEventGroupSearchParams = () => useRouteParams(read);
