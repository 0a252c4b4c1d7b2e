import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { onAppReturns } from './onAppReturns';

const SETTLED_MS = 1000;

/** Tells whether the phone has a network, now and at each change, until the returned function is called. */
export function watchConnection(listener: (isConnected: boolean) => void) {
  const tell = ({ isConnected }: NetworkState) => listener(isConnected !== false);
  const ask = () => getNetworkStateAsync().then(tell, () => {});
  void ask();
  const subscription = addNetworkStateListener(tell);
  // Android can report the network as lost when the app comes back, and then say no more.
  let timer: ReturnType<typeof setTimeout>;
  const stopAsking = onAppReturns(() => {
    clearTimeout(timer);
    timer = setTimeout(ask, SETTLED_MS);
  });
  return () => {
    subscription.remove();
    stopAsking();
    clearTimeout(timer);
  };
}
