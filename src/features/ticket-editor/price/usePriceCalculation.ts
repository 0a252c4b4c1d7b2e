import { useEffect, useEffectEvent, useState } from 'react';
import { useCalculateTicketPrice } from '@/services/api/data/useCalculateTicketPrice';
import type { RouterInputs, RouterOutputs } from '@/services/api/trpc';
import { useIsOnline } from '@/services/api/useIsOnline';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Request = RouterInputs['events']['calculateTicketPrice'];
export type TypedPrice = Request['ticketPriceInput'];
type Prices = RouterOutputs['events']['calculateTicketPrice'];

type Question = { price: TypedPrice; delayMs: number; isRepeated?: boolean };

interface Options {
  ids: Omit<Request, 'ticketPriceInput'>;
  /** The price that is asked about at once. */
  first: TypedPrice;
  /** The ticket that gets the price. After a failure its next change asks again. */
  ticket: object;
  onAnswer: (prices: Prices, asked: TypedPrice) => void;
}

/** Asks the server for the other two prices. Only the latest question gets its answer. */
export function usePriceCalculation({ ids, first, ticket, onAnswer }: Options) {
  const { showFailure } = useToast();
  const { mutateAsync, isPending } = useCalculateTicketPrice();
  const [question, setQuestion] = useState<Question>({ price: first, delayMs: 0 });
  const [outcome, setOutcome] = useState<{ of: Question; hasFailed: boolean }>();

  const send = useEffectEvent((ticketPriceInput: TypedPrice) => mutateAsync({ ...ids, ticketPriceInput }));
  const answer = useEffectEvent((of: Question, prices: Prices) => {
    onAnswer(prices, of.price);
    setOutcome({ of, hasFailed: false });
  });
  const fail = useEffectEvent((of: Question, error: unknown) => {
    if (!of.isRepeated) showFailure(error, 'Error calculating the price');
    setOutcome({ of, hasFailed: true });
  });

  useEffect(() => {
    let isLatest = true;
    const timer = setTimeout(() => {
      send(question.price).then(
        (prices) => isLatest && answer(question, prices),
        (error) => isLatest && fail(question, error),
      );
    }, question.delayMs);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [question]);

  const hasFailed = outcome?.of === question && outcome.hasFailed;
  /** A ticket holds the raw price, so a question about that one changes nothing. */
  const isPriceUnknown = question.price.type !== 'rawPrice' && (outcome?.of !== question || hasFailed);

  const isOnline = useIsOnline();
  const repeat = useEffectEvent(() => {
    if (hasFailed && isPriceUnknown) setQuestion({ price: question.price, delayMs: 0, isRepeated: true });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the ticket is a chance to try again
  useEffect(() => {
    if (isOnline) repeat();
  }, [isOnline, ticket]);

  return {
    ask: (price: TypedPrice, delayMs = 0) => setQuestion({ price, delayMs }),
    askAgainIfFailed: () => hasFailed && setQuestion({ price: question.price, delayMs: 0 }),
    isCalculating: isPending,
    isPriceUnknown,
  };
}
