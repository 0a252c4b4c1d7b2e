import { useEffect, useEffectEvent } from 'react';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useDetermineIfShouldShowAppReviewModal } from '@/shell/text/useDetermineIfShouldShowAppReviewModal';
import { ConfirmedPage } from '../confirmed/ConfirmedPage';
import { ReceiptProblem } from './ReceiptProblem';
import { SecuringOrder } from './SecuringOrder';
import { useReceipt } from './useReceipt';
import { useRefreshAfterPurchase } from './useRefreshAfterPurchase';

interface Props {
  /** The cart. */
  receiptId: string;
  eventUrl?: string;
  isUsingShortLink: boolean;
}

export function ReceiptScreen({ receiptId, ...eventPage }: Props) {
  const receipt = useReceipt(receiptId);
  const router = useSafeRouter();
  const refresh = useRefreshAfterPurchase();
  const { showAppStoreModalIfNecessary } = useDetermineIfShouldShowAppReviewModal('viewed-receipt');
  useTrackScreenshotMixpanelEvent('Receipt Page');

  const isSecured = receipt.status === 'confirmed' || receipt.status === 'not the owner';
  const finish = useEffectEvent(() => {
    refresh();
    void showAppStoreModalIfNecessary();
  });
  useEffect(() => {
    if (isSecured) finish();
  }, [isSecured]);

  switch (receipt.status) {
    case 'refused':
      return (
        <ReceiptProblem
          {...eventPage}
          title="Something went wrong while placing your order"
          message={receipt.message}
        />
      );
    case 'not the owner':
      return (
        <ReceiptProblem
          {...eventPage}
          title="Something went wrong while fetching the order"
          message="You are not the owner of this order..."
        />
      );
    case 'confirmed':
      return <ConfirmedPage order={receipt.order} />;
    default:
      return (
        <SecuringOrder
          onClose={() => {
            refresh();
            router.back();
          }}
        />
      );
  }
}
