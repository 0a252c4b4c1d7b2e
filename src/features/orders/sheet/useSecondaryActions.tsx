import { CalendarPlus, CircleCheck, Landmark, MapPin, Wallet } from 'lucide-react-native';
import { useNavigateToReceipt } from '@/shell/navigation/go/orders';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ActionSheetItem } from './Action';
import { sheetEvent as event, actionIcon as icon, type OrderSheetOptions } from './orderSheetActions';
import { useAddToCalendar } from './useAddToCalendar';
import { useOpenAppleWalletPass } from './useOpenAppleWalletPass';
import { useOpenPaymentPlanLink } from './useOpenPaymentPlanLink';

/** What helps to get there, and what was paid. */
export function useSecondaryActions({ order, dismissModal, onGetDirections }: OrderSheetOptions): ActionSheetItem[] {
  const { isIOS } = usePlatform();
  const { addToCalendar, isLoading: isSaving } = useAddToCalendar();
  const walletPass = useOpenAppleWalletPass();
  const { openPaymentPlanLink, isLoading: isOpeningPlan } = useOpenPaymentPlanLink();
  const { navigateToReceipt } = useNavigateToReceipt();
  const { cartId, coordinates } = order;
  const directionsColor = coordinates ? Colors.white : Colors.grey;

  return [
    {
      key: 'calendar',
      data: 'Add to Calendar',
      icon: icon(CalendarPlus),
      isVisible: true,
      loading: isSaving,
      onPress: () =>
        void addToCalendar({
          title: order.name,
          startDate: order.startUtc,
          endDate: order.endUtc,
          location: order.location,
          timeZone: order.timezone,
        }),
      mixpanelParams: event('Add to Calendar Clicked'),
    },
    {
      key: 'wallet',
      data: 'Add to Apple Wallet',
      icon: icon(Wallet),
      isVisible: isIOS && order.showQRCode,
      loading: walletPass.isPending,
      onPress: () => walletPass.mutate({ orderId: order.id }),
      mixpanelParams: event('Add to Apple Wallet Clicked'),
    },
    {
      key: 'payment',
      data: 'Change Payment Plan Info',
      icon: icon(Landmark),
      isVisible: !!order.paymentPlans?.length,
      loading: isOpeningPlan,
      onPress: () => void openPaymentPlanLink(),
      mixpanelParams: event('Change Payment Info Clicked'),
    },
    {
      key: 'directions',
      data: 'Get Directions',
      icon: icon(MapPin, directionsColor),
      textColor: directionsColor,
      isVisible: true,
      onPress: () => coordinates && onGetDirections(),
      mixpanelParams: event('Get Directions Clicked'),
    },
    {
      key: 'receipt',
      data: 'View Order Confirmation',
      icon: icon(CircleCheck),
      isVisible: !!cartId,
      onPress() {
        dismissModal();
        if (cartId) navigateToReceipt({ cartId });
      },
    },
  ];
}
