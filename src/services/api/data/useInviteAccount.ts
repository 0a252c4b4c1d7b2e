import { useMutation } from '@tanstack/react-query';
import { trpc } from '../trpc';

type Options = Parameters<typeof trpc.accounts.inviteAccount.mutationOptions>[0];

/** Finds or creates the account of an invited contact. */
export const useInviteAccount = (options?: Options) =>
  useMutation(trpc.accounts.inviteAccount.mutationOptions(options));
