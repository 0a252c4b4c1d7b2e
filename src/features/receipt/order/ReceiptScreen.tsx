import { useEffect, useEffectEvent } from 'react';
import { happened } from '@/services/api/happened';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useDetermineIfShouldShowAppReviewModal } from '@/shell/review/appReview';
import { haptic } from '@/ui/foundation/press/haptics';
import { ReceiptPageWrapper } from '../blocks/ReceiptPageWrapper';
import { ConfirmedPage } from '../confirmed/ConfirmedPage';
import { ReceiptProblem } from './ReceiptProblem';
import { SecuringOrder } from './SecuringOrder';
import { useReceipt } from './useReceipt';

interface Props {
  /** The cart's id. */
  receiptId: string;
  eventUrl?: string;
  isUsingShortLink: boolean;
}

export function ReceiptScreen({ receiptId, ...eventPage }: Props) {
  const receipt = useReceipt(receiptId);
  const router = useSafeRouter();
  const { showAppStoreModalIfNecessary } = useDetermineIfShouldShowAppReviewModal('viewed-receipt');
  useTrackScreenshotMixpanelEvent('Receipt Page');

  const isSecured = receipt.status === 'confirmed' || receipt.status === 'not the owner';
  const finish = useEffectEvent(() => {
    void happened('ordersChanged');
    // An order that is merely looked at again is no news, and the phone doesn't vibrate for it.
    if (receipt.status === 'confirmed' && eventPage.eventUrl) haptic('success');
    void showAppStoreModalIfNecessary();
  });
  useEffect(() => {
    if (isSecured) finish();
  }, [isSecured]);

  const close = () => {
    void happened('ordersChanged');
    router.back();
  };

  return (
    <ReceiptPageWrapper>
      {receipt.status === 'securing' && <SecuringOrder onClose={close} />}
      {receipt.status === 'confirmed' && <ConfirmedPage order={receipt.order} />}
      {receipt.status === 'refused' && (
        <ReceiptProblem
          {...eventPage}
          title="Something went wrong while placing your order"
          message={receipt.message}
        />
      )}
      {receipt.status === 'not the owner' && (
        <ReceiptProblem
          {...eventPage}
          title="Something went wrong while fetching the order"
          message="You are not the owner of this order..."
        />
      )}
    </ReceiptPageWrapper>
  );
}
