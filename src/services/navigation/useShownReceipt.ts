import { useNavigationContainerRef } from 'expo-router';

/** Tells the cart whose receipt is on the screen at that moment, if there is one. */
export function useShownReceipt() {
  const navigation = useNavigationContainerRef();
  return () => {
    const current = navigation.getCurrentRoute() as { params?: { receiptId?: string } } | undefined;
    return current?.params?.receiptId;
  };
}
