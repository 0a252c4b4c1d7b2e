import type { RouterInputs, RouterOutputs } from '@/services/api/trpc';
import type { CheckoutSummary } from '../useGetCheckoutSummary';

export type CartWish = RouterInputs['checkout']['createCart'];
export type CartItemInput = CartWish['items'][number];
export type { CheckoutSummary };
/** Secrets of the payment, which are neither logged nor kept. */
export type PaymentIntentInfo = RouterOutputs['checkout']['updateCartWithPaymentIntent'];
/** A question of the organizer with the buyer's answer. */
export type CheckoutQuestion = NonNullable<CheckoutSummary['checkoutFieldsAndResponses']>[number];

/** What analytics may know: answers, and the keys of files, stay with the organizer. */
export const withoutAnswers = ({ checkoutFieldsAndResponses, ...summary }: CheckoutSummary) => summary;
