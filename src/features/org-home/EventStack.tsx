import { useNavigation, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useSafeEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const swipeBack = (isOn: boolean) => ({ gestureEnabled: isOn, fullScreenGestureEnabled: isOn });

const routes = [
  'index',
  'tracking-links',
  'ticket-scanners',
  'guest-list',
  'orders/index',
  'orders/[orderId]',
  'scan/index',
  'scan/orders/index',
  'tap-to-pay',
  'profile/[identifier]',
];
const routeOptions = { 'tap-to-pay': { ...stackOptions.noHeader, ...swipeBack(false) } };

/** The pages on which one event is run. */
export function EventStack() {
  useFeatureFlagFocusListener(useSafeEventGroupSearchParams());
  const navigation = useNavigation();
  const segments: string[] = useSegments();

  // A slip of the thumb must not leave the event in the middle of a sale.
  const isSelling = segments.includes('tap-to-pay') && segments.includes('checkout');
  useEffect(() => navigation.setOptions(swipeBack(!isSelling)), [navigation, isSelling]);

  return <StackNavigator routes={routes} routeOptions={routeOptions} />;
}

// A swipe over a row of the list must not end a sale.
const saleOptions = {
  'checkout/index': { ...stackOptions.noHeader, gestureEnabled: false, fullScreenGestureEnabled: false },
};

export function TapToPayStack() {
  useFeatureFlagFocusListener(useSafeEventGroupSearchParams());
  return <StackNavigator routes={['checkout/index']} routeOptions={saleOptions} />;
}
