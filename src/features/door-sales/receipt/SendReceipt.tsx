import { CircleCheck, Mail } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VexoKeyboardAvoidingView } from '@/ui/controls/page-lists/VexoKeyboardAvoidingView';
import { PhoneNumberInput } from '@/ui/controls/phone/PhoneNumberInput';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { DoorTextSize } from '@/ui/foundation/tokens/doorLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEmailOrPhoneForm } from './useEmailOrPhoneForm';
import { type Receipt, useSendReceipt } from './useSendReceipt';

interface Props extends Receipt {
  /** The order is still being confirmed. */
  isLoading: boolean;
  /** The confirmation takes so long that the receipt may be skipped meanwhile. */
  isOverdue: boolean;
  loadingText: string;
  /** Set when some of the tickets are for a later time. */
  unscannedOrderNumber?: number;
  onSkip?: () => void;
}

const ORDER_FAILED = 'There was an error confirming the order. The customer will be refunded.';

const FILLED = ['fill', 'small-corners', 'no-border'] as const;

export function SendReceipt({ isLoading, isOverdue, loadingText, unscannedOrderNumber, onSkip, ...receipt }: Props) {
  const hasFailed = receipt.receiptStyle === 'error';
  const form = useEmailOrPhoneForm({ isEmailOnly: hasFailed });
  const { send, isSent } = useSendReceipt(receipt);
  const { run, isRunning: isSending } = useOneAtATime();
  const [isSkipped, setSkipped] = useState(false);

  if (isSkipped && onSkip) {
    const line = hasFailed ? ORDER_FAILED : isLoading ? loadingText : describeTickets(unscannedOrderNumber);
    return <Ending title="Skipped Receipt" line={line} onOK={onSkip} />;
  }
  if (isSent) return <SuccessDisplay onOK={receipt.onSentSuccess} />;

  const isPhone = form.currentInput === 'phone';
  const submit = () => !isLoading && run(form.handleSubmit(send));

  return (
    <VexoKeyboardAvoidingView isHeaderAware={false} keyboardVerticalOffset={Spacing['9XL']}>
      <View style={styles.middle}>
        <Paragraph role="heading" variants={['semibold', 'center']} style={styles.title}>
          {isLoading ? ' ' : hasFailed ? 'Order Failed' : 'Order Confirmed'}
        </Paragraph>
        {!hasFailed && (
          <Paragraph variants={['small', 'center', 'grey']}>
            Enter a {isPhone ? 'phone number' : 'email address'} to send a receipt or
            <Paragraph
              role="button"
              variants={['small', 'semibold']}
              onPress={() => form.setCurrentInput(isPhone ? 'email' : 'phone')}
            >
              {isPhone ? ' use email' : ' use phone number'}
            </Paragraph>
            .
          </Paragraph>
        )}
        {isPhone ? (
          <PhoneNumberInput
            control={form.control.phone}
            name="phone"
            initialCountry="us"
            variant="unstyled"
            wrapperVariants={FILLED}
            wrapperStyles={styles.field}
            textProps={{ autoFocus: true, autoComplete: 'off', onSubmitEditing: submit }}
          />
        ) : (
          <LegacyInput
            control={form.control.email}
            name="email"
            aria-label="Email address"
            placeholder="Enter an email..."
            icon={<Mail size={18} color={Colors.grey} />}
            wrapperVariants={FILLED}
            wrapperStyles={styles.field}
            inputMode="email"
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
            onSubmitEditing={submit}
          />
        )}
        {hasFailed && (
          <Paragraph role="alert" variants={['small', 'center', 'red']}>
            {ORDER_FAILED}
          </Paragraph>
        )}
      </View>
      <View style={styles.buttons}>
        <View style={styles.skip}>
          {onSkip && !isSending && (!isLoading || isOverdue) && (
            <Pressable role="button" onPress={() => setSkipped(true)} style={styles.skip}>
              <Paragraph variants={['small', 'grey', 'center']}>Skip</Paragraph>
              <NoToastHere />
            </Pressable>
          )}
        </View>
        <PillButton
          textVariants={['bold']}
          disabled={!form.isValid}
          loading={isLoading || isSending}
          loadingText={isLoading ? loadingText : undefined}
          style={isLoading && styles.confirming}
          onPress={submit}
        >
          Send Receipt
        </PillButton>
      </View>
    </VexoKeyboardAvoidingView>
  );
}

const describeTickets = (unscannedOrderNumber?: number) =>
  unscannedOrderNumber
    ? `Tickets for a later time have not been scanned. Without a receipt, the guest needs order #${unscannedOrderNumber} to get in.`
    : 'Any tickets in the order have been automatically scanned.';

const SuccessDisplay = ({ onOK }: { onOK: () => void }) => (
  <Ending title="Success!" line="Receipt has been sent!" onOK={onOK} />
);

const Ending = ({ title, line, onOK }: { title: string; line: string; onOK: () => void }) => (
  <>
    <View style={styles.middle}>
      <CircleCheck size={72} strokeWidth={1.25} color={Colors.white} style={styles.sign} />
      <Paragraph role="heading" variants={['semibold', 'center']} style={styles.title}>
        {title}
      </Paragraph>
      <Paragraph variants={['small', 'center', 'grey']}>{line}</Paragraph>
    </View>
    <View style={styles.buttons}>
      <PillButton textVariants={['bold']} onPress={onOK}>
        OK
      </PillButton>
      <DoubleTapGuard />
    </View>
  </>
);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: Spacing.XL, paddingHorizontal: Spacing.XL },
  field: { justifyContent: 'center', minHeight: 50 },
  sign: { alignSelf: 'center' },
  title: { fontSize: DoorTextSize.title, letterSpacing: -0.6 },
  buttons: { gap: Spacing.M, paddingHorizontal: Spacing.XL, paddingBottom: Spacing['5XL'] },
  skip: { height: 44, justifyContent: 'center' },
  confirming: { backgroundColor: Colors.black },
});
