import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.groups.createNewGroup.mutationOptions>[0];

/** Makes an organization that the account owns. */
export const useCreateGroup = (options?: Options) =>
  useWrite(trpc.groups.createNewGroup.mutationOptions(options), { changes: 'groupCreated' });
