import { useEffect, useEffectEvent, useState } from 'react';
import { pauseAfter } from './pauseAfter';
import { type TerminalOptions, useTapToPayStripeTerminal } from './useTapToPayStripeTerminal';

const PATIENCE_MS = 15_000;

export type ReaderStatus = 'connected' | 'connecting';

type Options = Omit<TerminalOptions, 'onConnected' | 'onConnectingError'> & {
  /** Why the reader could not even start. */
  startError?: string;
};

/** Keeps the reader connected for a seller, and tells why it is not once that has lasted a while. */
export function useConnectedReader({ startError, ...options }: Options) {
  const [failures, setFailures] = useState<{ count: number; last?: string }>({ count: 0 });
  const terminal = useTapToPayStripeTerminal({
    ...options,
    onConnected: () => setFailures({ count: 0 }),
    onConnectingError: (last) => setFailures(({ count }) => ({ count: count + 1, last })),
  });
  const isConnected = !!terminal.connectedReader;

  const connect = useEffectEvent(terminal.startConnecting);
  const isDue = terminal.canConnect && !isConnected && !terminal.isConnecting;
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => connect(), pauseAfter(failures.count));
    return () => clearTimeout(timer);
  }, [isDue, failures.count]);

  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (isConnected) return;
    const timer = setTimeout(setOverdue, PATIENCE_MS, true);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [isConnected]);

  const readerState: ReaderStatus = isConnected ? 'connected' : 'connecting';
  const readerProblem = isOverdue ? (startError ?? failures.last ?? terminal.discoveryError) : undefined;
  return { ...terminal, readerState, readerProblem };
}
