import { useState } from 'react';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import type { AnswerForm } from '../questions/answers';

interface Typed {
  eventId: string;
  cartId: string;
  answers: AnswerForm;
}

/** Each choice of tickets makes a new cart, so this keeps what was typed for the last one until it is ordered. */
export function useTypedAnswers() {
  const { eventId } = useEventPageContext();
  const [typed, keep] = useState<Typed>();
  const [orderedCartId, forgetCart] = useState<string>();
  const isWanted = typed?.eventId === eventId && typed.cartId !== orderedCartId;
  return { typed: isWanted ? typed.answers : undefined, keep, forgetCart };
}

export type TypedAnswers = ReturnType<typeof useTypedAnswers>;
