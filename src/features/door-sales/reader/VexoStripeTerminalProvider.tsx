import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { CardReaderProvider, useCardReader } from '@/platform/payments/cardReader';
import { trpcClient } from '@/services/api/trpc';

type Initialisation = { isLoading: boolean; error?: string };
type Props = { groupId: string; eventId?: string; children: (state: Initialisation) => ReactNode };

/** Starts the card reader for one organization, or for one of its events. */
export function VexoStripeTerminalProvider({ groupId, eventId, children }: Props) {
  // A token is a secret and works once: it stays out of the query cache.
  const fetchConnectionToken = () =>
    trpcClient.tapToPay.getConnectionToken.query({ groupId, eventId }).then(
      ({ connectionToken }) => connectionToken,
      () => '',
    );

  return (
    <CardReaderProvider fetchConnectionToken={fetchConnectionToken}>
      <StripeTerminalInit>{children}</StripeTerminalInit>
    </CardReaderProvider>
  );
}

function StripeTerminalInit({ children }: Pick<Props, 'children'>) {
  const { initialize } = useCardReader();
  const [state, setState] = useState<Initialisation>({ isLoading: true });

  const start = useEffectEvent(async () => {
    const { error, reader } = await initialize().catch((error: Error) => ({ error, reader: undefined }));
    if (reader) console.log('StripeTerminal has been initialized properly and connected to the reader', reader);
    setState({ isLoading: false, error: error?.message });
  });
  useEffect(() => void start(), []);

  return children(state);
}
