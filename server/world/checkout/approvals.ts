import { cartById, demandOnSale } from '../carts/carts';
import { inTurn } from '../carts/inTurn';
import { questionsWithAnswers } from '../carts/questions';
import type { Cart } from '../carts/records';
import { isOver } from '../events/events';
import type { Event } from '../events/records';
import type { Id } from '../ids';
import { tell } from '../outbox/outbox';
import { notFound, Refusal } from '../refusal';
import { endOffer } from '../waitlist/offers';
import type { World } from '../world';
import { fulfil, release, returnMoney } from './settle';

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
  if (!account) throw notFound('account');
  return account;
}

export function approvalCounts(world: World, { _id }: Event) {
  const waiting = requestsFor(world, _id, 'requested');
  const error = waiting.filter(({ chargeFailed }) => chargeFailed).length;
  return {
    approved: requestsFor(world, _id, 'ordered').length,
    pending: waiting.length - error,
    denied: requestsFor(world, _id, 'denied').length,
    error,
  };
}

/** Each decision stands by itself: one that fails keeps nobody else waiting, and is told of afterwards. */
export async function decideApprovals(world: World, event: Event, decisions: Decision[]) {
  const requests = decisions.map(({ id, status }) => ({ cart: cartById(world, id), status }));
  if (requests.some(({ cart }) => cart.eventId !== event._id || !cart.requestedAt)) {
    throw notFound('request');
  }
  const results = await Promise.allSettled(
    requests.map(({ cart, status }) => inTurn(cart, () => decide(world, cart, status))),
  );

  const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []));
  if (!failures.length) return;
  const crash = failures.find((reason) => !(reason instanceof Refusal));
  if (crash || requests.length === 1) throw crash ?? failures[0];
  const reasons = new Set(failures.map(({ message }) => message));
  throw new Refusal('CONFLICT', `${failures.length} of ${requests.length} failed: ${[...reasons].join(' ')}`);
}

/** The same decision again is no fault: its first answer may have been lost. */
async function decide(world: World, cart: Cart, decision: Decision['status']) {
  if (cart.status === 'requested') return decision === 'approved' ? approve(world, cart) : deny(world, cart);
  const taken = cart.status === 'ordered' ? 'approved' : 'denied';
  if (taken !== decision) throw new Refusal('CONFLICT', `This request has already been ${taken}.`);
}

async function approve(world: World, cart: Cart) {
  demandOnSale(world, cart.eventId);
  await fulfil(world, cart);
  if (cart.chargeFailed) throw new Refusal('CONFLICT', 'The card could not be charged.');
}

async function deny(world: World, cart: Cart) {
  if (cart.status !== 'requested') return;
  // The organizer may have approved first, without an answer from the provider.
  const wasCharged = cart.isBeingCharged && (await world.payments.retrieve(cart.paymentId ?? '')).status === 'paid';
  endRequest(world, cart);
  const news = `Your request for ${world.events.get(cart.eventId)?.name} was not approved`;
  tell(world, cart.accountId ?? '', {
    subject: news,
    body: `${news}.${cart.paymentId && !wasCharged ? ' You have not been charged.' : ''}`,
  });
  await returnMoney(world, cart);
}

/** Its tickets are free for others. What its card has reserved is still to be freed. */
export function endRequest(world: World, cart: Cart) {
  release(world, cart, 'denied');
  const entry = world.waitlistEntries.get(cart.waitlistEntryId ?? '');
  if (entry) endOffer(world, entry, 'cancelled-closed');
}

/** An event that is over denies what nobody has decided. */
export async function denyLapsedRequests(world: World) {
  for (const cart of world.carts.values()) {
    if (cart.status === 'requested' && isOver(world, cart.eventId)) {
      await inTurn(cart, () => deny(world, cart));
    }
  }
}
