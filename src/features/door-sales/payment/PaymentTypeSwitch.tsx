import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { AnimatedButtonSlider } from '@/ui/controls/AnimatedButtonSlider';
import { BehindGate } from '@/ui/controls/FeatureFlagGate';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { PaymentType } from '../flow/steps';

const OPTIONS: { value: PaymentType; label: string }[] = [
  { value: 'tap_to_pay', label: 'Tap to Pay' },
  { value: 'manual_card_entry', label: 'Manual' },
];

type Props = { paymentType: PaymentType; setPaymentType: (type: PaymentType) => void };

export const PaymentTypeSwitch = ({ paymentType, setPaymentType }: Props) => (
  <IPPManualCardEntryFeatureFlag>
    <View style={styles.block}>
      <Paragraph variants={['small', 'center']}>Payment Method</Paragraph>
      <AnimatedButtonSlider
        options={OPTIONS}
        selected={paymentType}
        onChangeSelected={setPaymentType}
        SliderHandle={AnimatedButtonSlider.Handle}
        Container={AnimatedButtonSlider.Container}
        OptionLabel={SmallLabel}
      />
    </View>
  </IPPManualCardEntryFeatureFlag>
);

function IPPManualCardEntryFeatureFlag({ children }: PropsWithChildren) {
  return <BehindGate gate={FeatureFlag.IPP_MANUAL_CARD_ENTRY}>{children}</BehindGate>;
}

const SmallLabel = ({ label, isSelected }: { label: string; isSelected: boolean }) => (
  <Paragraph variants={['small', 'light']} style={[styles.label, !isSelected && styles.unselected]}>
    {label}
  </Paragraph>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.M, marginHorizontal: Spacing['4XL'] },
  label: { paddingVertical: Spacing.S },
  unselected: { color: Colors.greyHalfOpacity },
});
