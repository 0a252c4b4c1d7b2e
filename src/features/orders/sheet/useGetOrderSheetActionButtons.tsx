import { Info, QrCode } from 'lucide-react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ActionSheetItem } from './Action';
import { sheetEvent as event, actionIcon as icon, type OrderSheetOptions } from './orderSheetActions';
import { usePrimaryActions } from './usePrimaryActions';
import { useSecondaryActions } from './useSecondaryActions';

/** What the owner can do with an order, as lists of rows. */
export function useGetOrderSheetActionButtons(options: OrderSheetOptions) {
  return {
    qrButton: getQrButton(options.isShowingQRCode),
    primaryActionButtons: usePrimaryActions(options),
    secondaryActionButtons: useSecondaryActions(options),
  };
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
