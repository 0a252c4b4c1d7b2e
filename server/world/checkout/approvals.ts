import { cartById } from '../carts/carts';
import { inTurn } from '../carts/inTurn';
import { questionsWithAnswers } from '../carts/questions';
import type { Cart } from '../carts/records';
import type { Event } from '../events/records';
import type { Id } from '../ids';
import { minutesFromNow } from '../instants';
import { placeOrder } from '../orders/placeOrder';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { release, returnMoney } from './settle';

export type Decision = { id: Id; status: 'approved' | 'denied' };

const requestsFor = (world: World, eventId: Id, status: Cart['status']) =>
  [...world.carts.values()].filter((cart) => cart.eventId === eventId && cart.requestedAt && cart.status === status);

/** Who asks to come, those first who asked first. */
export const pendingApprovals = (world: World, event: Event) =>
  requestsFor(world, event._id, 'requested').map((cart) => {
    const { _id, firstName, lastName, email, phone, avi, username, vexoVerified } = accountOf(world, cart);
    return {
      _id: cart._id,
      account: { _id, firstName, lastName, email, phone, avi, username, profile: { vexoVerified } },
      cart: {
        tickets: cart.prices[0].lines.map(({ name, quantity }) => ({ type: name, num: quantity })),
        tables: [] as { type: string; num: number }[],
        checkoutData: questionsWithAnswers(world, cart).map(({ prompt, type, answer, answers, url }) => ({
          question: prompt,
          answer: answer ?? answers?.join(', ') ?? url?.split('/').at(-1),
          isFileResponse: type === 'file_upload',
          fileKey: url || undefined,
        })),
      },
    };
  });

function accountOf(world: World, { accountId = '' }: Cart) {
  const account = world.accounts.get(accountId);
  if (!account) throw new Refusal('NOT_FOUND', "We couldn't find that account.");
  return account;
}

export const approvalCounts = (world: World, { _id }: Event) => ({
  approved: requestsFor(world, _id, 'ordered').length,
  pending: requestsFor(world, _id, 'requested').length,
  denied: requestsFor(world, _id, 'denied').length,
  error: 0,
});

export async function decideApprovals(world: World, event: Event, decisions: Decision[]) {
  const carts = decisions.map(({ id }) => cartById(world, id));
  if (carts.some(({ eventId }) => eventId !== event._id)) {
    throw new Refusal('BAD_REQUEST', 'This request is for another event.');
  }
  // One that fails keeps nobody else waiting.
  const results = await Promise.allSettled(
    carts.map((cart, index) =>
      inTurn(cart, () => (decisions[index].status === 'approved' ? approve(world, cart) : deny(world, cart))),
    ),
  );
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
}

async function approve(world: World, cart: Cart) {
  if (cart.status !== 'requested') return;
  const payment = cart.paymentId && (await world.payments.capture(cart.paymentId));
  if (payment && payment.status !== 'paid') {
    release(world, cart, 'denied');
    throw new Refusal('CONFLICT', 'The payment of this request has lapsed, so it could not be approved.');
  }
  placeOrder(world, cart, cart.prices[0]);
}

async function deny(world: World, cart: Cart) {
  if (cart.status !== 'requested') return;
  release(world, cart, 'denied');
  await returnMoney(world, cart);
}

// A card keeps an amount reserved for about seven days.
const MINUTES_TO_DECIDE = 6 * 24 * 60;

/** Denies what nobody has decided, before the reserved money is lost. */
export async function denyLapsedRequests(world: World) {
  for (const cart of world.carts.values()) {
    if (cart.paymentId && cart.requestedAt && cart.requestedAt < minutesFromNow(-MINUTES_TO_DECIDE)) {
      await inTurn(cart, () => deny(world, cart));
    }
  }
}
