import { CircleCheckBig, CircleX } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { TransferType } from '@/domain/money/instantTransfers';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TRANSFER_LOOK } from '@/ui/foundation/tokens/financeLook';

const ICON_SIZE = 80;

export const TransferBalanceModalLoading = ({ amount, bankName }: { amount: string; bankName: string }) => (
  <Animated.View entering={FadeIn} style={styles.body}>
    <Middle>
      <ActivityIndicator size="large" color={Colors.white} style={styles.spinner} />
      <Note text={`${amount} • ${bankName}`} />
    </Middle>
  </Animated.View>
);

type SuccessProps = { amount: string; bankName: string; transferType: TransferType; onClose: () => void };

export const TransferBalanceModalSuccess = ({ amount, bankName, transferType, onClose }: SuccessProps) => (
  <TransferBalanceModalBodyContainer>
    <Middle>
      <CircleCheckBig size={ICON_SIZE} strokeWidth={1.25} color={TRANSFER_LOOK.succeeded} />
      <Text variant="h1" className="text-primary">
        {amount}
      </Text>
      <Note text={`${amount} • transferred to ${bankName}`} />
      {transferType === 'standard' && <Note text="Estimated Arrival in 2-3 business days" />}
    </Middle>
    <Button variant="ghost" size="lg" onPress={onClose}>
      Close
    </Button>
  </TransferBalanceModalBodyContainer>
);

type ErrorProps = { amount: string; errorMessage: string; onCancel: () => void; onTryAgain: () => void };

/** The sign before the cents, and the cents. */
const CENTS = 3;

export function TransferBalanceModalError({ amount, errorMessage, onCancel, onTryAgain }: ErrorProps) {
  const point = amount.length - CENTS;
  return (
    <TransferBalanceModalBodyContainer>
      <Middle>
        <CircleX size={ICON_SIZE} strokeWidth={1.25} color={TRANSFER_LOOK.failed} />
        <Text variant="h1" className="text-destructive">
          {amount.slice(0, point)}
          <Text variant="muted">{amount.slice(point)}</Text>
        </Text>
        <Note text={`Reason • ${errorMessage}`} />
      </Middle>
      <Button variant="secondary" size="lg" shape="pill" onPress={onTryAgain}>
        Try Again
      </Button>
      <Button variant="ghost" size="lg" onPress={onCancel}>
        Cancel
      </Button>
    </TransferBalanceModalBodyContainer>
  );
}

/** The frame of an outcome. Its buttons appear where "Transfer" was, so a second tap is kept from them. */
const TransferBalanceModalBodyContainer = ({ children }: PropsWithChildren) => (
  <Animated.View entering={FadeIn} style={styles.body}>
    {children}
    <DoubleTapGuard />
  </Animated.View>
);

const Middle = ({ children }: PropsWithChildren) => (
  <View role="status" className="flex-1 items-center justify-center gap-2">
    {children}
  </View>
);

const Note = ({ text }: { text: string }) => (
  <Text variant="muted" className="text-center">
    {text}
  </Text>
);

/** What a system calls a large spinner. Only Android would draw one of any size. */
const LARGE_SPINNER = 36;

const styles = StyleSheet.create({
  body: { flex: 1 },
  spinner: { margin: ICON_SIZE / 2, transform: [{ scale: ICON_SIZE / LARGE_SPINNER }] },
});
