import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCardReader } from '@/platform/payments/cardReader';
import { isUnsupportedDevice, type Reader, type ReaderError } from '@/platform/payments/cardReaderTypes';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { pauseAfter } from './pauseAfter';

const GIVE_UP_MS = 5000;

type Options = { mayStart: boolean; isConnected: boolean; onNoLocalReader?: () => void };

/** Looks for the phone's own reader until there is one, or until it is plain that there is none. */
export function useStripeTerminalDiscovering({ mayStart, isConnected, onNoLocalReader }: Options) {
  const [localReader, setLocalReader] = useState<Reader>();
  const [isDiscovering, setDiscovering] = useState(false);
  const [failures, setFailures] = useState<{ count: number; last?: ReaderError }>({ count: 0 });
  // The end of a search is told twice: by a report, and by the answer to its start.
  const isSearching = useRef(false);

  const reader = useCardReader({
    onUpdateDiscoveredReaders([first]) {
      if (first) setLocalReader(first);
      else onNoLocalReader?.();
      cancel();
    },
    onFinishDiscoveringReaders: finish,
  });

  function cancel() {
    if (reader.isInitialized) reader.cancelDiscovering().catch(() => {});
    else console.log('No initialized on attempted timeout');
  }

  function finish(error?: ReaderError) {
    if (!isSearching.current) return;
    isSearching.current = false;
    setDiscovering(false);
    setFailures(({ count }) => ({ count: count + 1, last: error }));
    if (error && isUnsupportedDevice(error)) onNoLocalReader?.();
  }

  const start = useEffectEvent(async () => {
    isSearching.current = true;
    setDiscovering(true);
    const { error } = await reader.discoverReaders();
    if (error) finish(error);
  });
  const giveUp = useEffectEvent(cancel);

  const isUnsupported = !!failures.last && isUnsupportedDevice(failures.last);
  const isDue = mayStart && reader.isInitialized && !isUnsupported && !localReader && !isConnected && !isDiscovering;
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => start(), pauseAfter(failures.count));
    return () => clearTimeout(timer);
  }, [isDue, failures.count]);

  useEffect(() => {
    if (!isDiscovering) return;
    const timer = setTimeout(() => giveUp(), GIVE_UP_MS);
    return () => {
      clearTimeout(timer);
      // A search that outlived its screen would keep the next one from starting.
      if (isSearching.current) giveUp();
    };
  }, [isDiscovering]);

  useAppHasEnteredFromBackground({ onEntered: () => setFailures({ count: 0 }) });

  return { localReader, isDiscovering, discoveryError: localReader ? undefined : failures.last?.message };
}
