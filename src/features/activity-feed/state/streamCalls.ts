import type { MutationOptions } from '@tanstack/react-query';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

type Name = Exclude<keyof RouterInputs['stream'], 'getEmojiReactors' | 'getMostRecentOrganizerActivity'>;

export type CallStream = <Procedure extends Name>(
  procedure: Procedure,
  input: RouterInputs['stream'][Procedure],
) => Promise<RouterOutputs['stream'][Procedure]>;

/** Nobody is told when these fail, so a refused session signs out here as it does everywhere. */
const SILENT: Name[] = [
  'getActivityReactions',
  'getChildReactions',
  'getActivityReplies',
  'removeReaction',
  'removeChildReaction',
];

/** Each call is a mutation of its own: a hook's handle would follow only the last of two that overlap. */
export const callStream: CallStream = (procedure, input) => {
  const options = {
    ...trpc.stream[procedure].mutationOptions(),
    gcTime: 10_000, // no answer is read a second time
    onError() {},
    meta: { endsRefusedSession: SILENT.includes(procedure) },
  } as MutationOptions<RouterOutputs['stream'][typeof procedure], Error, unknown>;
  return queryClient.getMutationCache().build(queryClient, options).execute(input);
};
