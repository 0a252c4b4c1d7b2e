import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { happened } from '@/services/api/happened';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useReceiptPageSearchParams } from '@/shell/navigation/params/orders';
import { useDetermineIfShouldShowAppReviewModal } from '@/shell/review/appReview';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ReceiptPageWrapper } from './blocks/ReceiptPageWrapper';
import { ConfirmedPage } from './confirmed/ConfirmedPage';
import { SecuringOrder } from './order/SecuringOrder';
import { useReceipt } from './order/useReceipt';

/** Where every purchase ends. Its address carries the cart. */
export function ReceiptPage() {
  const { receiptId, eventUrl, isUsingShortLink } = useReceiptPageSearchParams();
  const { isAccountSession, isLoading } = useSession();
  const { mainRoute } = useMainRoute();
  const router = useSafeRouter();

  if (isLoading) return null;
  if (!isAccountSession) {
    return (
      <AuthTakeover.UnauthedPage cancelButton={{ title: 'Browse events', onPress: () => router.replace(mainRoute) }} />
    );
  }
  return (
    <ReceiptScreen key={receiptId} receiptId={receiptId} eventUrl={eventUrl} isUsingShortLink={isUsingShortLink} />
  );
}

interface ScreenProps {
  /** The cart's id. */
  receiptId: string;
  eventUrl?: string;
  isUsingShortLink: boolean;
}

function ReceiptScreen({ receiptId, ...eventPage }: ScreenProps) {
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

interface ProblemProps {
  title: string;
  message: string;
  eventUrl?: string;
  isUsingShortLink: boolean;
}

/** Says why there is no receipt to show. */
function ReceiptProblem({ title, message, eventUrl, isUsingShortLink }: ProblemProps) {
  const router = useSafeRouter();
  const eventPage = `/${isUsingShortLink ? 'f' : 'e'}/${eventUrl}`;
  return (
    <View style={{ alignItems: 'center', gap: Spacing.XL, padding: Spacing.XXL }}>
      <Header role="heading" variants={['h5', 'center']}>
        {title}
      </Header>
      <Paragraph variants={['center', 'xs']}>{message}</Paragraph>
      <LegacyButton onPress={() => router.push(eventUrl ? eventPage : '/explore')}>
        {eventUrl ? 'Back to Event Page' : 'Explore Events'}
      </LegacyButton>
    </View>
  );
}
