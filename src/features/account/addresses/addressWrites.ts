import { useMutation } from '@tanstack/react-query';
import { useAccountWrite } from '@/services/api/data/useAccountWrite';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';

/** Has a code mailed to the new address. */
export const useUpdateEmail = () => useMutation(trpc.accounts.updateEmail.mutationOptions());

/** Has a code texted to the new number. */
export const useUpdatePhone = () => useMutation(trpc.accounts.updatePhone.mutationOptions());

const onSuccess = () => void happened('addressConfirmed');

export const useVerifyUpdateEmail = () =>
  useAccountWrite(trpc.accounts.verifyUpdateEmail.mutationOptions(), (account, { email }) => ({ ...account, email }), {
    onSuccess,
  });

export const useVerifyUpdatePhone = () =>
  useAccountWrite(trpc.accounts.verifyUpdatePhone.mutationOptions(), (account, { phone }) => ({ ...account, phone }), {
    onSuccess,
  });
