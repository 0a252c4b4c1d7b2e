import { useAccountWrite } from '@/services/api/data/useAccountWrite';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

/** Has a code mailed to the new address. */
export const useUpdateEmail = () => useWrite(trpc.accounts.updateEmail.mutationOptions(), { changes: 'nothing' });

/** Has a code texted to the new number. */
export const useUpdatePhone = () => useWrite(trpc.accounts.updatePhone.mutationOptions(), { changes: 'nothing' });

export const useVerifyUpdateEmail = () =>
  useAccountWrite(trpc.accounts.verifyUpdateEmail.mutationOptions(), {
    apply: (account, { email }) => ({ ...account, email }),
    changes: 'addressConfirmed',
  });

export const useVerifyUpdatePhone = () =>
  useAccountWrite(trpc.accounts.verifyUpdatePhone.mutationOptions(), {
    apply: (account, { phone }) => ({ ...account, phone }),
    changes: 'addressConfirmed',
  });
