import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet, type TextInput, useWindowDimensions } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { Column } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { haptic } from '@/ui/foundation/press/haptics';
import {
  BottomSheet,
  BottomSheetContent,
  BottomSheetScrollView,
  BottomSheetTextInput,
  useBottomSheet,
} from '@/ui/foundation/sheets/BottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { colors } from '@/ui/foundation/tokens/doorLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { coverChargeForm } from './coverChargeForm';
import type { NewCoverCharge } from './coverCharges';

/** The form's height with an error, so that "Create" is in sight on a small screen too. */
const FORM_HEIGHT = 350;

type Props = { currencySymbol: string; onCreateCoverCharge: (charge: NewCoverCharge) => void };

/** The button that makes a custom amount, and its sheet. */
export function TapToPayCoverChargeCreator({ currencySymbol, onCreateCoverCharge }: Props) {
  const { value: isLimitRaised } = useFeatureGate({ featureFlagKey: FeatureFlag.IPP_5000_CHARGE_LIMIT });
  const { ref, onOpenChange } = useBottomSheet();
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => onOpenChange(isOpen), [onOpenChange, isOpen]);

  const create = (charge: NewCoverCharge) => {
    onCreateCoverCharge(charge);
    haptic('success');
    setOpen(false);
  };

  return (
    <BottomSheet>
      <Button shape="pill" disabled={isOpen} onPress={() => setOpen(true)} style={styles.opener}>
        <Paragraph variants={isOpen ? ['small', 'grey'] : 'small'} numberOfLines={1}>
          + Create Custom Amount
        </Paragraph>
      </Button>
      <BottomSheetContent
        ref={ref}
        snapPoints={[Math.max(0.4 * height, FORM_HEIGHT), '80%']}
        keyboardBehavior="extend"
        keyboardBlurBehavior="restore"
        onDismiss={() => setOpen(false)}
      >
        <CoverChargeForm currencySymbol={currencySymbol} isLimitRaised={isLimitRaised} onCreateCoverCharge={create} />
      </BottomSheetContent>
    </BottomSheet>
  );
}

export const TapToPayCoverChargeButton = TapToPayCoverChargeCreator;

/** Lives as long as the sheet is up, so that each opening starts empty. */
function CoverChargeForm({ currencySymbol, isLimitRaised, onCreateCoverCharge }: Props & { isLimitRaised: boolean }) {
  const amountInput = useRef<TextInput>(null);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(coverChargeForm({ currencySymbol, isLimitRaised })),
    defaultValues: { title: '', amount: '' },
    reValidateMode: 'onSubmit',
  });

  const submit = handleSubmit((charge) => onCreateCoverCharge(charge));

  return (
    <BottomSheetScrollView contentContainerStyle={styles.form}>
      <Column gap={3}>
        <Controller
          control={control}
          name="title"
          render={({ field }) => (
            <BottomSheetTextInput
              aria-label="Custom Amount Name"
              placeholder="Custom Amount Name"
              autoFocus
              autoCorrect={false}
              spellCheck={false}
              maxLength={50}
              returnKeyType="next"
              submitBehavior="submit"
              value={field.value}
              onChangeText={field.onChange}
              onSubmitEditing={() => amountInput.current?.focus()}
            />
          )}
        />
        <Controller
          control={control}
          name="amount"
          render={({ field }) => (
            <BottomSheetTextInput
              ref={amountInput}
              aria-label="Amount"
              placeholder={`${currencySymbol}0.00`}
              inputMode="decimal"
              maxLength={12}
              returnKeyType="done"
              value={field.value}
              onChangeText={field.onChange}
              onSubmitEditing={submit}
            />
          )}
        />
        {formState.errors.amount && (
          <Paragraph role="alert" variants={['small', 'red']}>
            {formState.errors.amount.message}
          </Paragraph>
        )}
        <Text variant="xsmall" className="text-center text-muted-foreground">
          Any custom amounts you create can only be used by you while selling in person. You can remove custom amounts
          by swiping left and tapping "Remove".
        </Text>
        <Button size="lg" onPress={submit}>
          Create
        </Button>
      </Column>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  opener: {
    alignSelf: 'center',
    height: 45,
    marginBottom: Spacing.L,
    paddingHorizontal: Spacing['4XL'],
    borderWidth: 1,
    borderColor: colors.quietButton,
    backgroundColor: Colors.black,
  },
  form: { paddingHorizontal: Spacing.XL },
});
