import { Landmark } from 'lucide-react-native';
import { useEffect, useRef } from 'react';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

const SHEET_LEAVES_IN_MS = 200;

type Props = { isOpen: boolean; onClose: () => void; onAddBankAccount: () => void };

/** Asks what kind of payout method is to be added. */
export function PaymentMethodModal({ isOpen, onClose, onAddBankAccount }: Props) {
  const { trackEvent } = useMixpanel();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function chooseBank() {
    void trackEvent({ eventName: 'Mobile-  Add Bank Account-  Organizer Finance' });
    onClose();
    timer.current = setTimeout(onAddBankAccount, SHEET_LEAVES_IN_MS);
  }

  return (
    <Modal isOpen={isOpen} onClose={onClose} header="Add Payout Method" snapPoints={['25%']} enablePanDownToClose>
      <Pressable role="button" onPress={chooseBank} className="min-h-14 flex-row items-center gap-3 active:opacity-50">
        <Icon as={Landmark} size={24} />
        <Paragraph variants={['medium', 'bold']}>Add a Bank</Paragraph>
      </Pressable>
    </Modal>
  );
}
