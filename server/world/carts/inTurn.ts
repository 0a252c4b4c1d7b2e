import type { Cart } from './records';

const turns = new WeakMap<Cart, Promise<unknown>>();

/**
 * Lets one thing at a time happen to a cart. Questions to the payment provider take a while, and a payment must not
 * cross the end of its cart. Tasks of the same cart can't be nested.
 */
export function inTurn<Result>(cart: Cart, task: () => Promise<Result>): Promise<Result> {
  const turn = (turns.get(cart) ?? Promise.resolve()).then(task);
  turns.set(
    cart,
    turn.catch(() => undefined),
  );
  return turn;
}
