import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '../queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '../trpc';

export type AccountPublicProfile = RouterOutputs['accounts']['getAccountPublicProfile']['accountPublicProfile'];
/** Empty for the profile of who is signed in. */
export type ProfileIdentifier = RouterInputs['accounts']['getAccountPublicProfile'];

export const useGetAccountPublicProfile = (input: ProfileIdentifier, options?: QueryChoices) =>
  useQuery(trpc.accounts.getAccountPublicProfile.queryOptions(input, options));
