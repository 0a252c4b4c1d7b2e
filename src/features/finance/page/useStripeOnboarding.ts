import { useEffect, useState } from 'react';
import { parseStripeOnboardingRequirements } from '@/domain/money/stripeRequirements';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { alert } from '@/platform/dialogs/alert';
import { openWhenKnown } from '@/platform/other-apps/openWhenKnown';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { stripePublishableKey } from '@/services/environment';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { GroupFinancials } from './financeRecords';

/** Says what the provider wants to know, and opens the page on which it asks. */
export function useStripeOnboarding(groupId: string, financials?: GroupFinancials) {
  const { showFailure } = useToast();
  const [address, setAddress] = useState('');
  const [shownIn, setShownIn] = useState<'sheet' | 'browser'>();
  const { mutateAsync: createLink } = useCreateStripeOnboardingLink();

  // A browser tells nothing of what was done in it, so a return to the app reads the account anew.
  useEffect(() => {
    if (shownIn === 'browser') return onAppReturns(() => void happened('payoutAccountChanged'));
  }, [shownIn]);

  async function submit() {
    const link = createLink({ groupId, redirectUrl: '/closeWebView' });
    // Stripe's own pages refuse web views and frames; without a key a page of our server stands in for them.
    const isStripes = !!stripePublishableKey();
    try {
      if (isStripes) await openWhenKnown(link);
      else setAddress(await link);
      setShownIn(isStripes ? 'browser' : 'sheet');
    } catch (error) {
      showFailure(error, "We couldn't open Stripe's onboarding");
    }
  }

  function close() {
    if (shownIn !== 'sheet') return;
    setShownIn(undefined);
    void happened('payoutAccountChanged');
  }

  function showRequirements() {
    const labels = parseStripeOnboardingRequirements(financials?.currentOnboardingRequirements);
    alert(
      labels.length > 0 ? 'The following information is being requested' : 'Stripe is requesting personal information',
      labels
        .sort((a, b) => a.length - b.length)
        .map((label) => `• ${label}`)
        .join('\n'),
      [
        { text: 'Dismiss', style: 'cancel' },
        { text: 'Submit', isPreferred: true, onPress: () => void submit() },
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

const useCreateStripeOnboardingLink = () =>
  useWrite(trpc.groups.createStripeOnboardingLink.mutationOptions(), { changes: 'nothing' });
