import { eventById } from '../events/events';
import type { CheckoutQuestion } from '../events/records';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Cart, CheckoutAnswer, StoredAnswer } from './records';

type Tickets = Pick<Cart, 'eventId' | 'lines'>;
/** A cart, or tickets that somebody takes over. */
export type Questionnaire = Tickets & Pick<Cart, '_id' | 'answers'>;

/** The organizer's questions to whoever gets these tickets. */
const questionsOf = (world: World, cart: Tickets) =>
  eventById(world, cart.eventId).questions.filter(
    ({ limitedToTickets }) =>
      !limitedToTickets?.length || cart.lines.some((line) => limitedToTickets.includes(line.ticketTypeId)),
  );

/** Each question with its answer. One that nobody has answered yet has an empty answer. */
export const questionsWithAnswers = (world: World, cart: Tickets & Pick<Cart, 'answers'>): CheckoutAnswer[] =>
  questionsOf(world, cart).map(({ limitedToTickets, ...question }) => ({
    ...question,
    ...emptyAnswer(question.type),
    ...cart.answers[question.fieldId],
  }));

function emptyAnswer(type: CheckoutQuestion['type']): StoredAnswer {
  if (type === 'checkboxes') return { answers: [] };
  return type === 'file_upload' ? { url: '' } : { answer: '' };
}

/** Keeps the given answers. A question without one keeps what it had. */
export function saveAnswers(world: World, cart: Questionnaire, given: (StoredAnswer & { fieldId: string })[]) {
  const accepted = questionsOf(world, cart).flatMap((question) => {
    const answer = given.find(({ fieldId }) => fieldId === question.fieldId);
    const read = answer && readAnswer(world, { cart, question, answer });
    return read ? [[question.fieldId, read] as const] : [];
  });
  for (const [fieldId, answer] of accepted) {
    const oldFile = cart.answers[fieldId]?.url;
    if (oldFile && oldFile !== answer.url) world.checkoutFiles.delete(oldFile);
    cart.answers[fieldId] = answer;
  }
}

type GivenAnswer = { cart: Questionnaire; question: CheckoutQuestion; answer: StoredAnswer };

function readAnswer(world: World, { cart, question, answer }: GivenAnswer): StoredAnswer | undefined {
  const { type, prompt, options = [] } = question;
  const refuse = () => new Refusal('BAD_REQUEST', `That is no answer to "${prompt}".`);
  if (type === 'checkboxes') {
    if (answer.answers?.some((choice) => !options.includes(choice))) throw refuse();
    return answer.answers && { answers: answer.answers };
  }
  if (type === 'file_upload') {
    if (answer.url && world.checkoutFiles.get(answer.url)?.cartId !== cart._id) throw refuse();
    return answer.url === undefined ? undefined : { url: answer.url };
  }
  if (type === 'dropdown' && answer.answer && !options.includes(answer.answer)) throw refuse();
  return answer.answer === undefined ? undefined : { answer: answer.answer };
}

export function demandAnswers(world: World, cart: Questionnaire) {
  const missing = questionsWithAnswers(world, cart).find(
    ({ required, answer, answers, url }) => required && !answer && !answers?.length && !url,
  );
  if (missing) throw new Refusal('BAD_REQUEST', `Please answer "${missing.prompt}" first.`);
}

/** Deletes the files that were given as answers for a cart or a transfer. */
export function forgetFiles(world: World, { _id }: Pick<Questionnaire, '_id'>) {
  for (const [key, { cartId }] of world.checkoutFiles) if (cartId === _id) world.checkoutFiles.delete(key);
}
