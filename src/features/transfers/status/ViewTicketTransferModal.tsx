import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OutgoingTransfer } from '@/features/order-data/AccountOrder';
import { useCancelTransferredOrder } from '@/features/order-data/ticketTransfers';
import { explainFailure } from '@/services/api/errors';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  transferDoc: OutgoingTransfer;
  onClose: () => void;
}

/** Asks before tickets are taken back. It is open for as long as it is drawn. */
export function ViewTicketTransferModal({ transferDoc, onClose }: Props) {
  // A success changes the status while the sheet has yet to tell of it, so the first one holds.
  const [status] = useState(transferDoc.status);
  if (status !== 'pending') return null;
  return (
    <Modal isOpen onClose={onClose} snapPoints={['40%']} hideHeader dismissOnTapOutside enablePanDownToClose>
      <TransferScreenConfirmCancelModalBody transferDoc={transferDoc} onClose={onClose} />
    </Modal>
  );
}

function TransferScreenConfirmCancelModalBody({ transferDoc, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { showFailure } = useToast();
  const {
    mutate,
    isPending: isCanceling,
    isSuccess: hasCanceled,
    error,
  } = useCancelTransferredOrder({
    onSuccess: () => haptic('success'),
    onError(failure) {
      haptic('error');
      showFailure(failure, 'Error canceling transfer');
    },
  });
  const recipient = transferDoc.recipientAccountData.accountIdentifier;

  function title() {
    if (error) return `Error canceling transfer: ${explainFailure(error)}`;
    if (hasCanceled) return `Transfer cancelled. We'll tell ${recipient}`;
    return isCanceling ? 'Canceling transfer...' : 'Are you sure you want\nto cancel?';
  }

  return (
    <View style={[styles.body, { paddingBottom: bottom + Spacing.L }]}>
      <View style={styles.title}>
        <Paragraph aria-live="polite" variants={['large', 'center', 'tracking-tight', error ? 'error' : 'primary']}>
          {title()}
        </Paragraph>
      </View>
      <View style={styles.subtitle}>
        {!hasCanceled && (
          <Paragraph variants={['center', 'grey']}>
            This can't be undone, and we'll send a notification to {recipient}
          </Paragraph>
        )}
      </View>
      {hasCanceled ? (
        <ButtonPair left={{ children: 'Done', onPress: onClose }} />
      ) : (
        <ButtonPair
          left={{ children: 'Close', variant: 'light', onPress: onClose }}
          right={{
            children: 'Cancel Transfer',
            disabled: isCanceling,
            onPress: () => mutate({ transferId: transferDoc._id }),
          }}
        />
      )}
      <DoubleTapGuard key={String(hasCanceled)} />
    </View>
  );
}

/** Two equal halves, or one button across the row. */
export const ButtonPair = ({ left, right }: { left: LegacyButtonProps; right?: LegacyButtonProps }) => (
  <View style={styles.row}>
    <LegacyButton {...left} pressableStyle={styles.half} style={styles.button} />
    {right && <LegacyButton {...right} pressableStyle={styles.half} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, paddingTop: Spacing.L },
  title: { flexGrow: 3, justifyContent: 'flex-end' },
  subtitle: { flexGrow: 4, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  half: { flex: 1 },
  button: { paddingHorizontal: Spacing.XS },
});
