import { Bell, Check } from 'lucide-react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { ReceiptButton } from '../confirmed/ReceiptButton';
import type { ReceiptColors } from '../order/getReceiptColors';
import type { useSmsAlerts } from './useSmsAlerts';

interface Props {
  alerts: ReturnType<typeof useSmsAlerts>;
  colors: ReceiptColors;
  showSharecut: boolean;
}

export function SmsAlertsButton({ alerts: { isOptedIn, ask }, colors, showSharecut }: Props) {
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
