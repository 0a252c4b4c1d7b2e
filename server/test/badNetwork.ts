import type { PaymentProvider } from '../world/payments/provider';

export class LostAnswer extends Error {}

/** Every call takes a while, and its question or its answer may get lost. */
export function overBadNetwork(provider: PaymentProvider, travel: () => Promise<void>): PaymentProvider {
  const slow =
    <Input extends unknown[], Answer>(call: (...input: Input) => Promise<Answer>) =>
    async (...input: Input) => {
      await travel();
      const answer = await call(...input);
      await travel();
      return answer;
    };
  return {
    ...provider,
    prepare: slow(provider.prepare),
    retrieve: slow(provider.retrieve),
    charge: slow(provider.charge),
    capture: slow(provider.capture),
    cancel: slow(provider.cancel),
    refund: slow(provider.refund),
    openCustomer: slow(provider.openCustomer),
  };
}
