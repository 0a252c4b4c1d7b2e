import { useNavigationContainerRef } from 'expo-router';

/** Returns a function that gives the cart whose receipt is on the screen when it is called, if there is one. */
export function useShownReceipt() {
  const navigation = useNavigationContainerRef();
  return () => {
    const current = navigation.getCurrentRoute() as { params?: { receiptId?: string } } | undefined;
    return current?.params?.receiptId;
  };
}
