import { Info, QrCode } from 'lucide-react-native';
import { useState } from 'react';
import { type AccountOrder, hasEnded } from '@/features/order-data/AccountOrder';
import { calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import { DeprecatedFlippableNewOrderCard } from '@/features/order-look/DeprecatedFlippableNewOrderCard';
import { useNow } from '@/platform/device/useNow';
import { haptic } from '@/ui/foundation/press/haptics';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ActionSheetItem } from '../actions/Action';
import { ActionSheet } from '../actions/ActionSheet';
import { actionIcon, sheetEvent } from '../actions/actionParts';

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
        icon: actionIcon(Info, Colors.white, 16),
        isVisible: true,
        mixpanelParams: sheetEvent('View Order Clicked'),
      }
    : {
        key: 'qr',
        data: 'Show QR Code',
        icon: actionIcon(QrCode, Colors.primary, 16),
        isVisible: true,
        mixpanelParams: sheetEvent('Show QR Code Clicked'),
      };
