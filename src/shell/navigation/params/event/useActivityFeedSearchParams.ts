import { type RawParams, useRouteParams } from '../routeParams';

const read = ({ openCommentModal, lightMode, activityId }: RawParams) => ({
  openCommentModal: openCommentModal === 'true',
  lightMode: lightMode === 'true',
  /** The post whose thread opens. */
  activityId: typeof activityId === 'string' ? activityId : undefined,
});

/** What an event's feed reads beside the event's own parameters. */
export const useActivityFeedSearchParams = () => useRouteParams(read);
