import { CalendarPlus, CircleCheck, Landmark, MapPin, Wallet } from 'lucide-react-native';
import { useState } from 'react';
import { Linking } from 'react-native';
import type { CalendarEntry } from '@/domain/links/calendars';
import { saveToCalendar } from '@/platform/other-apps/calendar';
import { openWhenKnown } from '@/platform/other-apps/openWhenKnown';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useNavigateToReceipt } from '@/shell/navigation/go/orders';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { type ToastOptions, useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ActionSheetItem } from './Action';
import { actionIcon, type OrderSheetOptions, sheetEvent } from './actionParts';

/** The lower actions of an order's sheet: getting to the event, and what was paid. */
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
      icon: actionIcon(CalendarPlus),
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
      mixpanelParams: sheetEvent('Add to Calendar Clicked'),
    },
    {
      key: 'wallet',
      data: 'Add to Apple Wallet',
      icon: actionIcon(Wallet),
      isVisible: isIOS && order.showQRCode,
      loading: walletPass.isPending,
      onPress: () => walletPass.mutate({ orderId: order.id }),
      mixpanelParams: sheetEvent('Add to Apple Wallet Clicked'),
    },
    {
      key: 'payment',
      data: 'Change Payment Plan Info',
      icon: actionIcon(Landmark),
      isVisible: !!order.paymentPlans?.length,
      loading: isOpeningPlan,
      onPress: () => void openPaymentPlanLink(),
      mixpanelParams: sheetEvent('Change Payment Info Clicked'),
    },
    {
      key: 'directions',
      data: 'Get Directions',
      icon: actionIcon(MapPin, directionsColor),
      textColor: directionsColor,
      isVisible: true,
      onPress: () => coordinates && onGetDirections(),
      mixpanelParams: sheetEvent('Get Directions Clicked'),
    },
    {
      key: 'receipt',
      data: 'View Order Confirmation',
      icon: actionIcon(CircleCheck),
      isVisible: !!cartId,
      onPress() {
        dismissModal();
        if (cartId) navigateToReceipt({ cartId });
      },
    },
  ];
}

const toasts: Partial<Record<Awaited<ReturnType<typeof saveToCalendar>>, ToastOptions>> = {
  saved: { type: 'success', title: 'Event added to calendar' },
  refused: { type: 'info', title: 'Please enable calendar permissions in your settings' },
};

/** `addToCalendar` says itself how it went, and never fails. */
function useAddToCalendar() {
  const [isLoading, setIsLoading] = useState(false);
  const { showToast } = useToast();

  async function addToCalendar(entry: CalendarEntry) {
    setIsLoading(true);
    try {
      const toast = toasts[await saveToCalendar(entry)];
      if (toast) showToast(toast);
    } catch (error) {
      console.error('[useAddToCalendar]', error);
      showToast({ type: 'error', title: 'Something went wrong, please try again' });
    }
    setIsLoading(false);
  }
  return { addToCalendar, isLoading };
}

/** The pass is ready a moment after its address is. */
const READY_IN_MS = 1000;

const useGetAppleWalletPass = (options: Parameters<typeof trpc.accounts.getAppleWalletPass.mutationOptions>[0]) =>
  useWrite(trpc.accounts.getAppleWalletPass.mutationOptions(options), { changes: 'nothing' });

function useOpenAppleWalletPass() {
  const { showFailure } = useToast();
  return useGetAppleWalletPass({
    onSuccess: (address) => void setTimeout(() => Linking.openURL(address), READY_IN_MS),
    onError: (error) => showFailure(error),
  });
}

const useGetPaymentPlanLink = () =>
  useWrite(trpc.accounts.getPaymentPlanLink.mutationOptions(), { changes: 'nothing' });

/** Where the attendee changes how the instalments are paid. */
function useOpenPaymentPlanLink() {
  const { showFailure } = useToast();
  const { mutateAsync: askForAddress } = useGetPaymentPlanLink();
  const { run, isRunning } = useOneAtATime();
  return {
    openPaymentPlanLink: () => run(() => openWhenKnown(askForAddress()).catch((error) => showFailure(error))),
    isLoading: isRunning,
  };
}
