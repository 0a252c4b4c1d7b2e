/*
 * Runs the adding of a bank account and tells the screen which step to show. The token is the
 * switch between the steps: askForCode sets it once a code has been sent, and add spends it
 * together with that code. Both go through the same one-at-a-time guard, whose isRunning feeds
 * isBusy.
 */
import { useState } from 'react';
import { useCreateBankToken } from '@/platform/payments/payments';
import { useSendTwoFactorAuthCode } from '@/services/api/data/useSendTwoFactorAuthCode';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { type BankDetails, bankTokenRequest } from './bankDetails';

/** Two steps: the details become a token of the provider, and a texted code lets the server take that token. */
export function useAddBankAccount(groupId: string, currency: string) {
  const { showToast, showFailure, hideErrorToast } = useToast();
  const { trackEvent } = useMixpanel();
  const createBankToken = useCreateBankToken();
  const sendCode = useSendTwoFactorAuthCode();
  const addPaymentMethod = useAddPaymentMethod();
  const { run, isRunning } = useOneAtATime();
  /** The provider's token is set for the code step alone, so a code only ever meets the one made just before it. */
  const [token, setToken] = useState<string>();
  // Stays true after success and keeps isBusy true with it, so the code step doesn't open up again
  // before the screen is left.
  const [isAdded, setAdded] = useState(false);

  async function askForCode(details: BankDetails) {
    const { token: made, error } = await createBankToken(bankTokenRequest(details, currency));
    if (error) return showToast({ type: 'error', title: 'Please enter a valid bank account', subtitle: error.message });
    if (!made) return showToast({ type: 'error', title: 'Please enter a bank account' });
    try {
      // The token is stored only after the code was sent. If sending fails, the user stays on the
      // details and can submit them again.
      await sendCode.mutateAsync({ authIntention: 'add_bank_account' });
      hideErrorToast();
      setToken(made.id);
    } catch (failure) {
      showFailure(failure, 'Failed to send verification code');
    }
  }

  async function add(twoFactorCode: string) {
    // Without a token there is nothing to confirm, for instance after leaveCodeStep.
    if (!token) return;
    try {
      await addPaymentMethod.mutateAsync({ groupId, token, twoFactorCode });
    } catch (failure) {
      showFailure(failure, 'Failed to add a bank account');
      void trackEvent({ eventName: 'Mobile-  Bank Account Failure-  Organizer Finance' });
      // Dropping the token leads back to the details, so another try makes a new token and asks
      // for a new code.
      return setToken(undefined);
    }
    showToast({ type: 'success', title: 'Bank Account Added' });
    void trackEvent({ eventName: 'Mobile-  Bank Account Success-  Organizer Finance' });
    setAdded(true);
  }

  return {
    isCodeStep: !!token,
    isBusy: isRunning || isAdded,
    isAdded,
    onAddBankAccount: (details: BankDetails) => run(() => askForCode(details)),
    confirm: (code: string) => run(() => add(code)),
    leaveCodeStep: () => setToken(undefined),
  };
}

/**
 * No toast options are given here, because add catches the failure and shows both outcomes itself.
 */
const useAddPaymentMethod = () =>
  useWrite(trpc.groups.addPaymentMethod.mutationOptions(), { changes: 'payoutAccountChanged', endsWhenShown: true });
