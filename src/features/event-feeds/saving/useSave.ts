import type { UseMutationOptions } from '@tanstack/react-query';
import type { Happening } from '@/services/api/happened';
import { type RouterOutputs, trpc, trpcClient } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { accountIdOf, getSession } from '@/services/session/session';

/** The bookmark as it shall be: a press sends what the person then sees, however often it arrives. */
export type Wish = { eventId: string; liked: boolean };
type Saved = RouterOutputs['events']['toggleEventLike'];

export type SaveChoices = { onSuccess?: (result: { liked: boolean }) => void; onError?: () => void };

type Steps<Context> = Pick<
  UseMutationOptions<Saved, unknown, Wish, Context>,
  'onMutate' | 'onSuccess' | 'onError' | 'onSettled'
>;

async function readWish({ eventId, liked }: Wish) {
  const accountId = accountIdOf(getSession().auth) ?? '';
  const { ids } = await trpcClient.events.getLikedEventIds.query({ cacheScope: accountId });
  return ids.includes(eventId) === liked ? { liked, accountId } : undefined;
}

const { mutationFn, mutationKey } = trpc.events.toggleEventLike.mutationOptions();

/** Every bookmark saves through here. What its screen shows ahead of the answer is up to the caller. */
export const useSave = <Context>(changes: Happening, steps: Steps<Context>) =>
  useWrite<Saved, unknown, Wish, Context>(
    { mutationKey, mutationFn, ...steps },
    { changes, wasDone: readWish, thing: () => 'saved events' },
  );
