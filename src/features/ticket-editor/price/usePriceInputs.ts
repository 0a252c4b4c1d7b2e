import { useState } from 'react';
import { readAmount, UNCLEAR_AMOUNT } from '@/domain/money/typedNumbers';
import { startingPriceIn } from '@/domain/tickets/ticketPresets';
import { getDecimalSeparator } from '@/platform/device/locale';
import type { TicketEvent, TicketInputProps } from '../sheet/inputParts';
import { type TypedPrice, usePriceCalculation } from './usePriceCalculation';

type PriceKind = 'grossPrice' | 'totalPrice';
type Field = { text: string; amount: number };

const TYPING_PAUSE_MS = 500;

/** Two amounts that follow each other through the server, and the raw price that the ticket gets from them. */
export function usePriceInputs(
  { ticket, onChangeTicket }: TicketInputProps,
  { eventId, groupId, currency }: TicketEvent,
) {
  const startingPrice = startingPriceIn(currency);
  const rawPrice = Math.max(0, ticket.price ?? 0);
  const [isFree, setFree] = useState(rawPrice === 0);
  const [paidPrice, setPaidPrice] = useState(startingPrice);
  // The fields start with the prices that are known already: the first answer would change a number under the finger.
  const [fields, setFields] = useState({
    grossPrice: showing(ticket.grossPrice ?? rawPrice),
    totalPrice: showing(ticket.totalPrice ?? rawPrice),
  });
  const setField = (kind: PriceKind, field: Field) => setFields((known) => ({ ...known, [kind]: field }));

  const calculation = usePriceCalculation({
    ids: { eventId, groupId, ticketId: ticket.id },
    first: { type: 'rawPrice', rawPrice },
    ticket,
    onAnswer(prices, { type }) {
      for (const kind of ['grossPrice', 'totalPrice'] as const) {
        const amount = Math.max(0, prices[kind]);
        const isReadable = readPrice(fields[kind].text) !== undefined;
        // What is being typed there stays: the answer may come long after its question.
        if (kind !== type && !isReadable) setField(kind, { ...fields[kind], amount });
        else if (kind !== type && amount !== fields[kind].amount) setField(kind, showing(amount));
      }
      if (prices.rawPrice !== rawPrice) onChangeTicket({ price: prices.rawPrice });
    },
  });

  const take = (kind: PriceKind, field: Field) => {
    setField(kind, field);
    if (field.amount === fields[kind].amount) calculation.askAgainIfFailed();
    else calculation.ask(typedPrice(kind, field.amount), TYPING_PAUSE_MS);
  };

  const type = (kind: PriceKind, text: string) => {
    const amount = readPrice(text);
    if (amount === undefined) setField(kind, { ...fields[kind], text });
    // The text stays as typed: written anew, "10.0" would lose what is on its way to 10.05.
    else take(kind, { text, amount });
  };

  const leave = (kind: PriceKind) => {
    const { text, amount } = fields[kind];
    if (!text.trim()) take(kind, showing(0));
    else if (readPrice(text) !== undefined) take(kind, showing(amount));
  };

  const toggleFree = (free: boolean) => {
    const price = free ? 0 : paidPrice;
    if (free) setPaidPrice(fields.totalPrice.amount || startingPrice);
    setFree(free);
    setFields({ grossPrice: showing(price), totalPrice: showing(price) });
    onChangeTicket({ price });
    calculation.ask(free ? { type: 'rawPrice', rawPrice: 0 } : typedPrice('totalPrice', price));
  };

  const isUnreadable = Object.values(fields).some(({ text }) => readPrice(text) === undefined);
  return {
    isFree,
    toggleFree,
    fields,
    type,
    leave,
    /** While somebody has only begun to type there is nothing to tell them. */
    problem:
      isUnreadable && Object.values(fields).every(({ text }) => /\p{Nd}/u.test(text)) ? UNCLEAR_AMOUNT : undefined,
    isCalculating: calculation.isCalculating,
    /** The ticket does not hold the price that the fields show. */
    isPending: isUnreadable || calculation.isPriceUnknown,
  };
}

const showing = (amount: number): Field => ({
  text: String(amount).replace('.', getDecimalSeparator()),
  amount,
});
const typedPrice = (type: PriceKind, amount: number): TypedPrice =>
  type === 'grossPrice' ? { type, grossPrice: amount } : { type, totalPrice: amount };

/** Nothing while the text can't be taken for a price. */
function readPrice(text: string) {
  const amount = readAmount(text);
  return amount !== undefined && amount >= 0 ? amount : undefined;
}
