import { useEffect, useEffectEvent, useState } from 'react';
import { useCalculateTicketPrice } from '@/services/api/data/useCalculateTicketPrice';
import type { RouterInputs, RouterOutputs } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Request = RouterInputs['events']['calculateTicketPrice'];
export type TypedPrice = Request['ticketPriceInput'];
type Prices = RouterOutputs['events']['calculateTicketPrice'];

type Question = { price: TypedPrice; delayMs: number };

interface Options {
  ids: Omit<Request, 'ticketPriceInput'>;
  /** The price that is asked about at once. */
  first: TypedPrice;
  onAnswer: (prices: Prices, asked: TypedPrice) => void;
}

/** Asks the server for the other two prices. Only the latest question gets its answer. */
export function usePriceCalculation({ ids, first, onAnswer }: Options) {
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
    showFailure(error, 'Error calculating the price');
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
  return {
    ask: (price: TypedPrice, delayMs = 0) => setQuestion({ price, delayMs }),
    askAgainIfFailed: () => hasFailed && setQuestion({ price: question.price, delayMs: 0 }),
    isCalculating: isPending,
    /** A ticket holds the raw price, so a question about that one changes nothing. */
    isPriceUnknown: question.price.type !== 'rawPrice' && (outcome?.of !== question || hasFailed),
  };
}
