/*
 * Leads a balance transfer through its sheet: form, progress, then success or failure. The attempt
 * from useTransferBalance is the state behind both the title and the body, so what shows follows
 * the request and not a step counter. Opening calls begin, submitting calls send, and the sheet's
 * dismissal calls reset. Prices are worked out from the terms and the wish by priceOf.
 */
import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { explainFailure } from '@/services/api/errors';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useDetermineIfShouldShowAppReviewModal } from '@/shell/review/appReview';
import { formatPrice } from '@/shell/text/money';
import { BottomSheetContent, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { TransferBalanceModalError, TransferBalanceModalLoading, TransferBalanceModalSuccess } from './outcomes';
import { TransferForm } from './TransferForm';
import { priceOf, type TransferTerms } from './transferTerms';
import { type Transfer, useTransferBalance } from './useTransferBalance';

const REVIEW_DELAY_MS = 800;

/**
 * Keyed by the attempt's status; without an attempt the title is that of idle.
 */
const TITLES = {
  idle: 'Transfer Balance',
  pending: 'Processing',
  success: 'Transfer Successful',
  error: 'Transfer Failed',
};

type Props = { groupId: string; terms: TransferTerms; isOpen: boolean; onClose: () => void };

/** Moves a balance to the default payout method. A transfer that was closed on its way is shown at the next opening. */
export function TransferBalanceModal({ groupId, terms, isOpen, onClose }: Props) {
  const { ref, onOpenChange } = useBottomSheet();
  const { bottom } = useSafeAreaInsets();
  const { attempt, begin, send, reset } = useTransferBalance(groupId);
  const { trackTransferBalanceModalSubmitted } = useTrackRudderStackEvent();
  const { showAppStoreModalIfNecessary } = useDetermineIfShouldShowAppReviewModal('transferred-balance');

  // As an effect event, begin can be called in its latest form without being a dependency.
  // Otherwise a new function identity could start the effect again while the sheet is open.
  const beginAnew = useEffectEvent(begin);
  useEffect(() => {
    if (isOpen) beginAnew();
    onOpenChange(isOpen);
  }, [isOpen, onOpenChange]);

  function submit(transfer: Transfer) {
    // A transfer that send turns down is not tracked as submitted.
    if (!send(transfer)) return;
    void trackTransferBalanceModalSubmitted(transfer.type, {
      params: { modalName: 'transfer_balance', fee: priceOf(terms, transfer).rate, payout: transfer.amount },
    });
  }

  function handleDismiss() {
    onClose();
    // reset also returns a status, and only a finished success leads to the review prompt, 800 ms
    // later. Closing the sheet on a failed or running transfer asks for nothing.
    if (reset() === 'success') void showAppStoreModalIfNecessary(REVIEW_DELAY_MS);
  }

  function body() {
    const sent = attempt?.variables;
    // Without variables nothing has been sent yet, so the form shows. The request id is made on
    // submitting, which gives each submission from the form its own.
    if (!sent) {
      return <TransferForm terms={terms} onSubmit={(wish) => submit({ ...wish, groupId, requestId: randomUUID() })} />;
    }
    // Priced from what was sent, not from the form, which is no longer mounted at this point.
    const amount = formatPrice(priceOf(terms, sent).net, terms.currencySymbol);
    if (attempt.status === 'error') {
      // A new try has the id of the first: if only the answer was lost, the money doesn't go out again.
      const onTryAgain = () => submit(sent);
      const errorMessage = explainFailure(attempt.error);
      // Cancelling only calls onClose; the reset is left to handleDismiss.
      return <TransferBalanceModalError {...{ amount, errorMessage, onTryAgain }} onCancel={onClose} />;
    }
    const bankName = terms.defaultBank;
    // Whatever is neither an error nor a success counts as still on its way.
    if (attempt.status !== 'success') return <TransferBalanceModalLoading {...{ amount, bankName }} />;
    return <TransferBalanceModalSuccess {...{ amount, bankName, onClose }} transferType={sent.type} />;
  }

  return (
    <BottomSheetContent
      ref={ref}
      snapPoints={['70%']}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onDismiss={handleDismiss}
    >
      <View className="flex-1 px-4" style={{ paddingBottom: bottom + 12 }}>
        <Text variant="h4" className="text-center">
          {TITLES[attempt?.status ?? 'idle']}
        </Text>
        {body()}
      </View>
    </BottomSheetContent>
  );
}
