import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.groups.createNewGroup.mutationOptions>[0];

/** Makes an organization that the account owns. A failure may have made one too: its answer can get lost. */
export const useCreateGroup = (options?: Options) =>
  useMutation(
    trpc.groups.createNewGroup.mutationOptions({
      ...options,
      onSettled(...outcome) {
        void happened('groupCreated');
        return options?.onSettled?.(...outcome);
      },
    }),
  );
