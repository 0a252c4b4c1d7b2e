import { useMutation } from '@tanstack/react-query';
import { trpc } from '../trpc';

type Options = Parameters<typeof trpc.auth.sendTwoFactorAuthCode.mutationOptions>[0];

/** Has a code texted to the account's own phone. */
export const useSendTwoFactorAuthCode = (options?: Options) =>
  useMutation(trpc.auth.sendTwoFactorAuthCode.mutationOptions(options));
