import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells whether the phone has a network, now and at each change, until the returned function is called. */
export function watchConnection(listener: (isConnected: boolean) => void) {
  const tell = ({ isConnected }: NetworkState) => listener(isConnected !== false);
  getNetworkStateAsync().then(tell, () => {});
  const subscription = addNetworkStateListener(tell);
  return () => subscription.remove();
}
