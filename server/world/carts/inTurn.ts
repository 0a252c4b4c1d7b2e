import type { Cart } from './records';

const turns = new WeakMap<Cart, Promise<unknown>>();

/**
 * A mutex for each cart. Questions to the payment provider take a while, and a payment must not cross the end of its
 * cart. A task that waits for another one of the same cart waits for ever.
 */
export function inTurn<Result>(cart: Cart, task: () => Promise<Result>): Promise<Result> {
  const turn = (turns.get(cart) ?? Promise.resolve()).then(task);
  turns.set(
    cart,
    turn.catch(() => undefined),
  );
  return turn;
}
