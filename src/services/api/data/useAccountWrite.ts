import type { UseMutationOptions } from '@tanstack/react-query';
import { dequal } from 'dequal';
import { type ShownAhead, settle, showAhead } from '../shownAhead';
import { queryClient, trpc } from '../trpc';
import { useWrite } from '../useWrite';
import type { OwnAccount } from './useGetAccount';

export type AccountWriteOptions<Patch> = {
  onSuccess?: (result: unknown, patch: Patch) => void;
  onError?: (error: unknown, patch: Patch) => void;
};

type Rules<Patch> = {
  /** How the account looks once the server has taken the patch. */
  apply: (account: OwnAccount, patch: Patch) => OwnAccount;
  changes?: 'addressConfirmed';
};

const queryKey = trpc.accounts.getAccount.queryKey();

type Shown = { after: OwnAccount; ahead: ShownAhead };

function show(before: OwnAccount, after: OwnAccount): Shown {
  queryClient.setQueryData(queryKey, { account: after });
  const keys = Object.keys(after) as (keyof OwnAccount)[];
  const changed = keys.filter((key) => !dequal(after[key], before[key]));
  return { after, ahead: showAhead('own account', Object.fromEntries(changed.map((key) => [key, before[key]]))) };
}

/** Takes back one write, and nothing that another one, or another person's sign-in, has put there since. */
function withdraw(now: OwnAccount, { after, ahead }: Shown): OwnAccount {
  if (now._id !== after._id) return now;
  const old = Object.entries(settle(ahead)) as [keyof OwnAccount, unknown][];
  return { ...now, ...Object.fromEntries(old.filter(([key]) => dequal(now[key], after[key]))) };
}

/** A write to the own account, which the held account shows ahead of the answer. */
export function useAccountWrite<Result, Failure, Patch>(
  { mutationKey, mutationFn }: Pick<UseMutationOptions<Result, Failure, Patch>, 'mutationKey' | 'mutationFn'>,
  { apply, changes }: Rules<Patch>,
  { onSuccess, onError }: AccountWriteOptions<Patch> = {},
) {
  return useWrite(
    {
      mutationKey,
      mutationFn,
      meta: { endsRefusedSession: true },
      async onMutate(patch: Patch) {
        await queryClient.cancelQueries({ queryKey });
        const before = queryClient.getQueryData(queryKey)?.account;
        return before && show(before, apply(before, patch));
      },
      onSuccess: (result: Result, patch) => onSuccess?.(result, patch),
      onError(error: Failure, patch, shown) {
        queryClient.setQueryData(queryKey, (held) => held && shown && { account: withdraw(held.account, shown) });
        onError?.(error, patch);
      },
    },
    {
      changes: changes ? ['ownAccountChanged', changes] : 'ownAccountChanged',
      thing: () => 'own account',
    },
  );
}
