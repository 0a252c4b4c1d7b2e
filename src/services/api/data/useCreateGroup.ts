import { trpc } from '../trpc';
import { useWrite } from '../useWrite';

type Options = Parameters<typeof trpc.groups.createNewGroup.mutationOptions>[0];

/** Makes an organization that the account owns. */
export const useCreateGroup = (options?: Options) =>
  useWrite(trpc.groups.createNewGroup.mutationOptions(options), { changes: 'groupCreated' });
