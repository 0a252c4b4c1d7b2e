import { Info, QrCode } from 'lucide-react-native';
import { useState } from 'react';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { hasEnded } from '@/features/order-data/AccountOrder';
import { calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import { DeprecatedFlippableNewOrderCard } from '@/features/order-look/DeprecatedFlippableNewOrderCard';
import { useNow } from '@/platform/device/useNow';
import { haptic } from '@/ui/foundation/press/haptics';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ActionSheetItem } from './Action';
import { ActionSheet } from './ActionSheet';
import { sheetEvent as event, actionIcon as icon } from './orderSheetActions';

/** The flyer, with the code on its back. */
export function DeprecatedOrderSheetCard({ order, height }: { order: AccountOrder; height: number }) {
  const { showQRCode } = order;
  const now = useNow();
  const [isShowingQRCode, setIsShowingQRCode] = useState(showQRCode && !hasEnded(order, now));
  const { backgroundColor, textColor } = calculateColorsForOrderCard(order);
  const qrButton = getQrButton(isShowingQRCode);
  const turn = () => {
    if (!showQRCode) return;
    haptic('success');
    setIsShowingQRCode((wasShowing) => !wasShowing);
  };
  return (
    <>
      <DeprecatedFlippableNewOrderCard
        order={order}
        height={height}
        cutoutColor={Colors.black}
        accentColor={backgroundColor}
        textColor={textColor}
        isFlipped={isShowingQRCode && showQRCode}
        flippable={showQRCode}
        hideQrCode={!showQRCode}
        onPress={turn}
      />
      {showQRCode && <ActionSheet.Minimal actions={[{ ...qrButton, onPress: turn }]} />}
    </>
  );
}

const getQrButton = (isShowingQRCode: boolean): Omit<ActionSheetItem, 'onPress'> =>
  isShowingQRCode
    ? {
        key: 'qr',
        data: 'Show Event Flyer',
        icon: icon(Info, Colors.white, 16),
        isVisible: true,
        mixpanelParams: event('View Order Clicked'),
      }
    : {
        key: 'qr',
        data: 'Show QR Code',
        icon: icon(QrCode, Colors.primary, 16),
        isVisible: true,
        mixpanelParams: event('Show QR Code Clicked'),
      };
