import { useCardReader } from '@/platform/payments/cardReader';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { useStripeTerminalDiscovering } from './useStripeTerminalDiscovering';
import { useStripeTerminalSoftwareUpdate } from './useStripeTerminalSoftwareUpdate';

export interface TerminalOptions {
  merchantName?: string;
  merchantStripeAccountId?: string;
  locationId?: string;
  hasLocationPermission?: boolean;
  isLoadingData?: boolean;
  canAcceptAppleToS?: boolean;
  autoReconnect?: boolean;
  onConnected?: () => void;
  onConnectingError?: (message: string) => void;
  /** Called when the phone has no reader, perhaps more than once. */
  onNoLocalReader?: () => void;
}

/** Finds the phone's reader by itself, and connects it when asked to. */
export function useTapToPayStripeTerminal(options: TerminalOptions) {
  const { locationId, hasLocationPermission, isLoadingData, onConnected, onConnectingError, onNoLocalReader } = options;
  const { isInitialized, connectedReader, connectReader } = useCardReader();
  const mayStart = !isLoadingData && !!locationId && !!hasLocationPermission;
  const discovery = useStripeTerminalDiscovering({ mayStart, isConnected: !!connectedReader, onNoLocalReader });
  const update = useStripeTerminalSoftwareUpdate();
  const { isRunning: isConnecting, run } = useOneAtATime();

  // The provider keeps a connection for as long as the app runs, also one that another screen of this organization has made.
  const reader = discovery.localReader;
  const canConnect = mayStart && isInitialized && (!!reader || !!connectedReader);

  const startConnecting = () =>
    run(async () => {
      if (!canConnect) return;
      if (!reader || connectedReader) return onConnected?.();
      const { error } = await connectReader({
        reader,
        locationId,
        merchantDisplayName: options.merchantName,
        onBehalfOf: options.merchantStripeAccountId,
        tosAcceptancePermitted: options.canAcceptAppleToS,
        autoReconnectOnUnexpectedDisconnect: options.autoReconnect,
      }).catch((error: Error) => ({ error }));
      if (error) onConnectingError?.(error.message);
      else onConnected?.();
    });

  return { ...update, ...discovery, connectedReader, canConnect, isConnecting, startConnecting };
}
