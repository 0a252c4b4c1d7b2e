import { CircleCheck } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RefundRequestModal } from './RefundRequestModal';
import type { RefundSheet, useRefundRequest } from './useRefundRequest';

interface Props {
  order: Pick<AccountOrder, 'groupName'>;
  refund: Pick<ReturnType<typeof useRefundRequest>, 'openSheet' | 'isSubmitting' | 'close' | 'handleSubmitRefund'>;
}

/** What `useRefundRequest` opens. */
export function RefundSheets({ order, refund }: Props) {
  const sheet = (name: RefundSheet) => ({ isOpen: refund.openSheet === name, onClose: () => refund.close(name) });
  return (
    <>
      <HelpModal {...sheet('help')} />
      <RefundRequestModal {...sheet('request')} onSubmit={refund.handleSubmitRefund} isLoading={refund.isSubmitting} />
      <RefundSuccessModal {...sheet('success')} />
      <RefundAlreadyRequestedModal {...sheet('alreadyRequested')} organizerName={order.groupName || 'the organizer'} />
    </>
  );
}

interface SheetProps {
  isOpen: boolean;
  onClose: () => void;
}

const HelpModal = ({ isOpen, onClose }: SheetProps) => (
  <Modal isOpen={isOpen} onClose={onClose} snapPoints={['40%']} stackBehavior="push">
    <View style={styles.body}>
      <Paragraph variants={['large', 'semibold', 'center']}>How can we help?</Paragraph>
      <Paragraph variants={['medium', 'grey', 'center']}>Choose an option below</Paragraph>
      <LegacyButton variant="outline" onPress={onClose}>
        Cancel
      </LegacyButton>
    </View>
  </Modal>
);

const RefundAlreadyRequestedModal = ({ isOpen, onClose, organizerName }: SheetProps & { organizerName: string }) => (
  <Modal isOpen={isOpen} onClose={onClose} snapPoints={['30%']} stackBehavior="push">
    <View style={styles.body}>
      <Paragraph variants={['medium', 'center']}>
        Your refund request is being reviewed by <Paragraph variants="bold">{organizerName}</Paragraph>
      </Paragraph>
      <LegacyButton onPress={onClose}>OK</LegacyButton>
    </View>
  </Modal>
);

const RefundSuccessModal = ({ isOpen, onClose }: SheetProps) => (
  <Modal isOpen={isOpen} onClose={onClose} snapPoints={['60%']} stackBehavior="push" scrollEnabled>
    <View style={styles.body}>
      <CircleCheck size={80} strokeWidth={1.5} color={Colors.white} style={styles.mark} />
      <Paragraph variants={['xl', 'semibold', 'center']}>Request Submitted</Paragraph>
      <Paragraph variants={['medium', 'center']}>
        Thanks for reaching out! It looks like you've already submitted a request. Please be sure to wait 7 full days
        for the organizer to view our email and get back to you.
      </Paragraph>
      <Paragraph variants={['medium', 'grey', 'center']}>
        If you don't get a response after 7 days from your initial request, please reach back out to us.
      </Paragraph>
      <LegacyButton onPress={onClose}>Got it</LegacyButton>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  body: { gap: Spacing.L, paddingVertical: Spacing.XL },
  mark: { alignSelf: 'center' },
});
