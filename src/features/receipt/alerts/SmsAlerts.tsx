import { Bell, Check } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { updateAccountSmsOptInPreferences, updateGroupSmsOptIn } from '@/features/opt-ins/optInRecords';
import { useAccountGroupOptIns } from '@/features/opt-ins/useAccountGroupOptIns';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ReceiptButton } from '../confirmed/ReceiptButton';
import type { ReceiptColors } from '../order/getReceiptColors';
import type { BuyerView } from '../order/useReceipt';

/** Texts from the organizer and from the platform, turned on by one answer. */
export function useSmsAlerts({ groupId, groupName, eventHasPublicSharecutOffer }: BuyerView['eventInfo']) {
  const [isAsking, setIsAsking] = useState(false);
  const [isOptedIn, setIsOptedIn] = useState(false);
  const { trackEvent } = useMixpanel();
  const { run } = useOneAtATime();
  const optIns = useAccountGroupOptIns({ groupId, location: 'receipt-page' });
  const { groupOptIns, vexoOptIns } = optIns;

  const turnOn = async () => {
    if (groupOptIns) await optIns.updateGroupOptInAsync(updateGroupSmsOptIn({ prev: groupOptIns, value: true }));
    else await optIns.createGroupOptInAsync({ groupId, smsOptIn: true });
    if (!vexoOptIns) return;
    await optIns.updateAccountOptInsAsync(updateAccountSmsOptInPreferences({ prev: vexoOptIns, value: true }));
    setIsOptedIn(true);
  };

  const answer = async (value: boolean) => {
    try {
      if (value) await turnOn();
    } catch {
      return; // a toast has told; the question stays open
    }
    void trackEvent({
      eventName: 'Mobile- Enable Notifications Confirm',
      mixpanelEventParams: { location: 'Receipt Page', value, sharecutEnabled: eventHasPublicSharecutOffer },
    });
    setIsAsking(false);
  };

  return {
    isOffered: optIns.displaySMSOptIn || isOptedIn,
    isOptedIn,
    isAsking,
    ask: () => setIsAsking(true),
    stopAsking: () => setIsAsking(false),
    handleAllowSmsAlerts: (value: boolean) => void run(() => answer(value)),
    agreement: optIns.checkoutAgreementString(groupName),
  };
}

interface ButtonProps {
  alerts: ReturnType<typeof useSmsAlerts>;
  colors: ReceiptColors;
  showSharecut: boolean;
}

export function SmsAlertsButton({ alerts: { isOptedIn, ask }, colors, showSharecut }: ButtonProps) {
  const { trackEvent } = useMixpanel();
  const { textColor, primaryButtonTextColor, primaryButtonBackgroundColor } = colors;
  const color = isOptedIn ? toRGBA(textColor, 0.3) : primaryButtonTextColor;

  const handlePress = () => {
    void trackEvent({
      eventName: 'Mobile- Enable Notifications Modal- Receipt Page',
      mixpanelEventParams: { sharecutEnabled: showSharecut },
    });
    ask();
  };

  return (
    <ReceiptButton
      textColor={color}
      backgroundColor={isOptedIn ? undefined : primaryButtonBackgroundColor}
      disabled={isOptedIn}
      icon={
        <>
          {isOptedIn && <Check size={18} color={textColor} />}
          <Bell size={18} color={color} />
        </>
      }
      onPress={handlePress}
    >
      Enable Notifications
    </ReceiptButton>
  );
}

type SheetProps = { alerts: ReturnType<typeof useSmsAlerts> };

export function SmsAlertsSheet({ alerts: { isAsking, stopAsking, handleAllowSmsAlerts, agreement } }: SheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal isOpen={isAsking} onClose={stopAsking} hideHeader enablePanDownToClose dismissOnTapOutside>
      <View style={[styles.content, { paddingBottom: Math.max(bottom, Spacing['4XL']) }]}>
        <Paragraph variants={['center', 'xs']}>By pressing confirm, {agreement}</Paragraph>
        <View style={styles.row}>
          <LegacyButton variant="outline" pressableStyle={styles.button} onPress={() => handleAllowSmsAlerts(false)}>
            Cancel
          </LegacyButton>
          <LegacyButton variant="white" pressableStyle={styles.button} onPress={() => handleAllowSmsAlerts(true)}>
            Confirm
          </LegacyButton>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.XXL, gap: Spacing.XXL },
  row: { flexDirection: 'row', gap: Spacing.M },
  button: { flex: 1 },
});
