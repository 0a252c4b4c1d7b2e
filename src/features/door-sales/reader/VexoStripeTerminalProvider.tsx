import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { CardReaderProvider, useCardReader } from '@/platform/payments/cardReader';
import type { CardReader } from '@/platform/payments/cardReaderTypes';
import { type RouterInputs, trpcClient } from '@/services/api/trpc';

type Initialisation = { isLoading: boolean; error?: string };
type Props = { groupId: string; eventId?: string; children: (state: Initialisation) => ReactNode };

/** Starts the card reader for one organization, or for one of its events. */
export function VexoStripeTerminalProvider({ groupId, eventId, children }: Props) {
  const getConnectionToken = useGetConnectionToken({ groupId, eventId });
  const fetchConnectionToken = () =>
    getConnectionToken().then(
      ({ connectionToken }) => connectionToken,
      () => '',
    );

  return (
    <CardReaderProvider fetchConnectionToken={fetchConnectionToken}>
      <StripeTerminalInit groupId={groupId}>{children}</StripeTerminalInit>
    </CardReaderProvider>
  );
}

let groupOfTheReader: string | undefined;

/** One phone may sell for several organizations, and the reader would go on as that of the first. */
async function startFor(groupId: string, { initialize, forgetMerchant }: CardReader) {
  const started = await initialize();
  if (started.error) return started;
  const isAnotherGroup = (groupOfTheReader ?? groupId) !== groupId;
  const outcome = isAnotherGroup ? await forgetMerchant() : started;
  if (!outcome.error) groupOfTheReader = groupId;
  if (started.reader && !isAnotherGroup) {
    console.log('StripeTerminal has been initialized properly and connected to the reader', started.reader);
  }
  return outcome;
}

function StripeTerminalInit({ groupId, children }: Pick<Props, 'groupId' | 'children'>) {
  const reader = useCardReader();
  const [state, setState] = useState<Initialisation>({ isLoading: true });

  const start = useEffectEvent(async () => {
    const { error } = await startFor(groupId, reader).catch((error: Error) => ({ error }));
    setState({ isLoading: false, error: error?.message });
  });
  useEffect(() => void start(), []);

  return children(state);
}

/** A token is a secret and works once, so it stays out of the query cache: each call of the result asks anew. */
const useGetConnectionToken = (input: RouterInputs['tapToPay']['getConnectionToken']) => () =>
  trpcClient.tapToPay.getConnectionToken.query(input);
