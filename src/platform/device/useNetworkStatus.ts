import { getNetworkStateAsync, type NetworkState } from 'expo-network';
import { useEffect, useState } from 'react';
import { getIpAddress } from './ipAddress';

type NetworkStatus = NetworkState & { ipAddress?: string };

/** The state of the network when the screen was opened. Empty until it is known. */
export function useNetworkStatus(): NetworkStatus {
  const [status, setStatus] = useState<NetworkStatus>({});

  useEffect(() => {
    // A device without Wi-Fi has no address to tell, but knows whether it is online.
    Promise.all([getNetworkStateAsync(), getIpAddress().catch(() => undefined)]).then(
      ([{ isConnected, isInternetReachable, type }, ipAddress]) =>
        setStatus({ isConnected, isInternetReachable, type, ipAddress }),
      () => {}, // unknown, as before
    );
  }, []);

  return status;
}
