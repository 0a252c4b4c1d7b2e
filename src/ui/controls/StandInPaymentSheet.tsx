import { CreditCard, Lock } from 'lucide-react-native';
import { useState, useSyncExternalStore } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  formatAmount,
  type PaymentAttempt,
  type StandInSheet,
  standInSheet,
} from '@/platform/payments/standInPayments';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Draws the payment sheet where the provider's own one doesn't exist. */
export function StandInPaymentSheet() {
  const sheet = useSyncExternalStore(standInSheet.subscribe, standInSheet.current, standInSheet.current);
  return sheet ? <OpenSheet {...sheet} /> : null;
}

const accidents: [label: string, attempt: PaymentAttempt][] = [
  ['Decline', 'decline'],
  ['Pay, lose the answer', 'pay and lose the answer'],
];

function OpenSheet({ merchantName, amount, currency, look, attempt, cancel }: StandInSheet) {
  const { colors, cornerRadius } = look;
  const { bottom } = useSafeAreaInsets();
  const [running, setRunning] = useState<PaymentAttempt>();
  const [error, setError] = useState<string>();

  const run = async (kind: PaymentAttempt) => {
    setRunning(kind);
    setError(undefined);
    setError(await attempt(kind));
    setRunning(undefined);
  };

  const primaryText = { color: colors.primaryText };
  const secondaryText = { color: colors.secondaryText };
  const panel = { backgroundColor: colors.componentBackground, borderRadius: cornerRadius };

  return (
    <Modal transparent animationType="slide" aria-label="Payment" onRequestClose={running ? undefined : cancel}>
      <View style={styles.backdrop}>
        <View
          style={[
            styles.sheet,
            {
              backgroundColor: colors.background,
              borderColor: colors.componentBackground,
              paddingBottom: bottom + Spacing.L,
            },
          ]}
        >
          <View style={styles.row}>
            <View style={styles.merchant}>
              <Paragraph variants="small" numberOfLines={1} style={secondaryText}>
                {merchantName}
              </Paragraph>
              <Paragraph variants={['xl', 'bold']} style={primaryText}>
                {formatAmount(amount, currency)}
              </Paragraph>
            </View>
            <Pressable role="button" disabled={!!running} onPress={cancel} style={styles.cancel}>
              <Paragraph variants="small" style={secondaryText}>
                Cancel
              </Paragraph>
            </Pressable>
          </View>

          <View style={[styles.row, styles.card, panel]}>
            <CreditCard size={22} color={colors.primaryText} />
            <View style={styles.merchant}>
              <Paragraph variants={['small', 'semibold']} style={primaryText}>
                Test card
              </Paragraph>
              <Paragraph variants="xs" style={secondaryText}>
                No real money moves
              </Paragraph>
            </View>
          </View>

          {error && (
            <Paragraph role="alert" variants="small" style={{ color: colors.error }}>
              {error}
            </Paragraph>
          )}

          <LegacyButton
            icon={<Lock size={16} color={colors.buttonText} />}
            loading={running === 'pay'}
            loadingText="Processing"
            disabled={!!running}
            onPress={() => run('pay')}
            style={{ backgroundColor: colors.buttonBackground, borderRadius: cornerRadius, paddingVertical: 14 }}
            textStyle={{ color: colors.buttonText }}
          >
            Pay
          </LegacyButton>

          <View style={styles.row}>
            {accidents.map(([label, kind]) => (
              <Pressable
                key={kind}
                role="button"
                disabled={!!running}
                onPress={() => run(kind)}
                style={[styles.accident, panel]}
              >
                <Paragraph variants={['xs', 'center']} style={secondaryText}>
                  {label}
                </Paragraph>
              </Pressable>
            ))}
          </View>
        </View>
        <DoubleTapGuard />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: setOpacity(Colors.black, 0.6) },
  sheet: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: Spacing.L,
    padding: Spacing.XL,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  merchant: { flex: 1, gap: 2 },
  cancel: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center', alignSelf: 'flex-start' },
  card: { padding: Spacing.L },
  accident: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.S },
});
