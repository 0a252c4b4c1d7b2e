import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useGetCheckoutSummary } from '@/features/checkout/cart';
import { PrivacyPolicyLink, TOSLink } from '@/features/checkout/TermsLinks';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { colors } from '@/ui/foundation/tokens/doorLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ScrollViewComponent, TapToPayCheckoutButtons } from '../flow/stepLayout';
import type { PaymentType } from '../flow/steps';
import { TapToPayCartTotalHeader } from '../flow/TapToPayCartTotalHeader';
import type { ReaderStatus } from '../reader/useConnectedReader';
import { PaymentTypeSwitch } from './PaymentTypeSwitch';
import { TapToPayCheckoutPricingBreakdown } from './TapToPayCheckoutPricingBreakdown';
import { type ChargeOptions, useCharge } from './useCharge';

interface Options extends ChargeOptions, ReaderProps {
  currencySymbol: string;
  buttonContainerHeight: number;
  setPaymentType: (type: PaymentType) => void;
}

/** The second step of a sale: its price, and the buyer's card. */
export function useCollectPaymentStep(options: Options) {
  const { cartId, palette, currencySymbol, readerState, readerProblem, paymentType, setPaymentType } = options;
  // The last buyer's total must neither show nor be charged.
  const summary = useGetCheckoutSummary(cartId, { keepsPrevious: false });
  const { charge, goBack, isCharging, receiptInfo } = useCharge(summary.data, options);
  const cart = summary.data?.cartInfo;
  const failure = failureOf(summary);

  if (!cart && !failure) {
    return {
      receiptInfo,
      goBack,
      StepBody: <ActivityIndicator size="large" color={Colors.white} style={styles.spinner} />,
    };
  }
  return {
    receiptInfo,
    goBack,
    StepHeader: !!cart?.total && (
      <TapToPayCartTotalHeader
        totalPrice={cart.total}
        currencySymbol={currencySymbol}
        palette={palette}
        includesTaxAndFees
      />
    ),
    StepBody: (
      <ScrollViewComponent buttonContainerHeight={options.buttonContainerHeight}>
        <View style={styles.body}>
          {failure && <LoadFailure {...failure} />}
          <TapToPayCheckoutPricingBreakdown
            palette={palette}
            currency={cart?.currency ?? 'USD'}
            cartItems={cart?.items}
            feesBreakdown={cart?.feeBreakdown}
            salesTax={cart?.salesTax}
          />
          <TermsLine />
          <PaymentTypeSwitch paymentType={paymentType} setPaymentType={setPaymentType} />
        </View>
      </ScrollViewComponent>
    ),
    StepButtons: (
      <>
        <ReaderState readerState={readerState} readerProblem={readerProblem} />
        <TapToPayCheckoutButtons
          backButtonText="Back"
          backButtonDisabled={isCharging}
          onBackButtonPressed={goBack}
          confirmButtonText={isCharging ? 'Loading...' : 'Charge'}
          confirmButtonDisabled={isCharging || !cart}
          confirmButtonLoading={isCharging || readerState !== 'connected'}
          onConfirmButtonPressed={charge}
        />
      </>
    ),
  };
}

const TermsLine = () => (
  <Paragraph variants={['xs', 'center']} style={styles.quiet}>
    By purchasing, you agree to our <TOSLink variants={['xs']} color={colors.textSecondary} /> and{' '}
    <PrivacyPolicyLink variants={['xs']} color={colors.textSecondary} />
  </Paragraph>
);

type ReaderProps = { readerState: ReaderStatus; readerProblem?: string };

const ReaderState = ({ readerState, readerProblem }: ReaderProps) =>
  readerState === 'connecting' && (
    <View role="status" style={styles.reader}>
      <Paragraph variants={['small', 'center']}>Connecting to NFC Reader...</Paragraph>
      {readerProblem && <Paragraph variants={['xs', 'center', 'red']}>{readerProblem}</Paragraph>}
    </View>
  );

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  body: { gap: Spacing.XL },
  quiet: { color: colors.textSecondary },
  reader: { gap: Spacing.XS, paddingHorizontal: Spacing.XL, paddingBottom: Spacing.L },
});
