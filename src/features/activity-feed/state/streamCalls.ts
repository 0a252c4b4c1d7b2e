import type { UseMutationOptions } from '@tanstack/react-query';
import { saidOnce } from '@/services/api/saidOnce';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { asWrite } from '@/services/api/useWrite';

type Name = Exclude<keyof RouterInputs['stream'], 'getEmojiReactors' | 'getMostRecentOrganizerActivity'>;

export type CallStream = <Procedure extends Name>(
  procedure: Procedure,
  input: RouterInputs['stream'][Procedure],
) => Promise<RouterOutputs['stream'][Procedure]>;

const READS: Name[] = ['getToken', 'getEventFeed', 'getActivityReactions', 'getChildReactions', 'getActivityReplies'];

/** Messages go one after the other, so that the feed has them in the order in which they were written. */
const MESSAGES: Name[] = ['addEventComment', 'addCommentReply'];

/** Calls that may change the latest post, which the event's page shows. */
const OF_POSTS: Name[] = ['addEventComment', 'deleteActivity'];

type Input = { eventId?: string };

const asFeedWrite = <Result>(procedure: Name, options: UseMutationOptions<Result, Error, Input>) =>
  asWrite(MESSAGES.includes(procedure) ? saidOnce(options) : options, {
    changes: ({ eventId }) => (OF_POSTS.includes(procedure) ? { feedChanged: { eventId } } : 'nothing'),
    thing: MESSAGES.includes(procedure) ? ({ eventId }) => `feed ${eventId}` : undefined,
  });

/** Each call is a mutation of its own: a hook's handle would follow only the last of two that overlap. */
export const callStream: CallStream = (procedure, input) => {
  const options = {
    ...trpc.stream[procedure].mutationOptions(),
    gcTime: 10_000, // no answer is read a second time
    onError() {},
  } as UseMutationOptions<RouterOutputs['stream'][typeof procedure], Error, Input>;
  return queryClient
    .getMutationCache()
    .build(queryClient, READS.includes(procedure) ? options : asFeedWrite(procedure, options))
    .execute(input);
};
