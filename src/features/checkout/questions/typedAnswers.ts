import type { AnswerForm } from './answers';

interface Typed {
  personId?: string;
  eventId: string;
  cartId: string;
  answers?: AnswerForm;
}

/** What isn't ordered yet: another page takes the form away, and each choice of tickets has a cart of its own. */
let kept: Typed[] = [];
let orderedCartId: string | undefined;

/** The form for a cart, with what this person has typed for the event before. */
export const withTyped = (form: Typed): Typed => ({
  ...form,
  answers: kept.find(({ personId, eventId }) => personId === form.personId && eventId === form.eventId)?.answers,
});

/** Keeps one form for each event, and none of who has used this phone before. */
export function keepTyped(form: Typed) {
  kept = kept.filter(({ personId, eventId }) => personId === form.personId && eventId !== form.eventId);
  // An RSVP is ordered from its form, which closes after that.
  if (form.cartId !== orderedCartId) kept.push(form);
}

export function forgetTyped(cartId: string) {
  orderedCartId = cartId;
  kept = kept.filter((form) => form.cartId !== cartId);
}
