import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { parseStripeOnboardingRequirements } from '@/domain/money/stripeRequirements';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { alert } from '@/platform/dialogs/alert';
import { fitsWebView } from '@/platform/views/fitsWebView';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { GroupFinancials } from './financeRecords';

/** Says what the provider wants to know, and opens the page on which it asks. */
export function useStripeOnboarding(groupId: string, financials?: GroupFinancials) {
  const { showFailure } = useToast();
  const [address, setAddress] = useState('');
  const [shownIn, setShownIn] = useState<'sheet' | 'tab'>();
  const createLink = useCreateStripeOnboardingLink({
    onError: (error) => showFailure(error, "We couldn't open Stripe's onboarding"),
    meta: { endsRefusedSession: true },
  });

  // A browser's other tab tells nothing of what was done in it, so a return to the app reads the account anew.
  useEffect(() => {
    if (shownIn === 'tab') return onAppReturns(() => void happened('payoutAccountChanged'));
  }, [shownIn]);

  function open(link: string) {
    const isInSheet = fitsWebView(link);
    setAddress(link);
    setShownIn(isInSheet ? 'sheet' : 'tab');
    if (!isInSheet) void Linking.openURL(link);
  }

  function close() {
    if (shownIn !== 'sheet') return;
    setShownIn(undefined);
    void happened('payoutAccountChanged');
  }

  function showRequirements() {
    const labels = parseStripeOnboardingRequirements(financials?.currentOnboardingRequirements);
    const submit = () => createLink.mutate({ groupId, redirectUrl: '/closeWebView' }, { onSuccess: open });
    alert(
      labels.length > 0 ? 'The following information is being requested' : 'Stripe is requesting personal information',
      labels
        .sort((a, b) => a.length - b.length)
        .map((label) => `• ${label}`)
        .join('\n'),
      [
        { text: 'Dismiss', style: 'cancel' },
        { text: 'Submit', isPreferred: true, onPress: submit },
      ],
    );
  }

  return {
    showRequirements,
    webView: {
      uri: address,
      isOpen: shownIn === 'sheet',
      onClose: close,
      onMessage: (text: string) => text === 'closeWebView' && close(),
    },
  };
}

type Options = Parameters<typeof trpc.groups.createStripeOnboardingLink.mutationOptions>[0];

const useCreateStripeOnboardingLink = (options?: Options) =>
  useWrite(trpc.groups.createStripeOnboardingLink.mutationOptions(options), { changes: 'nothing' });
