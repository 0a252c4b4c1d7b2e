import type { ReactNode } from 'react';

export type TapToPayCheckoutStep = 'build_cart' | 'collect_payment' | 'send_receipt';

export const STEP_PROGRESS: Record<TapToPayCheckoutStep, number> = {
  build_cart: 0.333,
  collect_payment: 0.666,
  send_receipt: 1,
};

/**
 * What a step's hook gives the flow. The hooks of all steps run during the whole sale, so an effect that belongs to one
 * step lives in that step's elements. A step is left only through the callbacks that its hook was given.
 */
export interface TapToPayCheckoutStepView {
  StepHeader?: ReactNode;
  StepBody?: ReactNode;
  /** Buttons that float over the end of the body. */
  StepButtons?: ReactNode;
  /** What the phone's own Back button does, which never leaves a sale that has begun. */
  goBack?: () => void;
}

export type PaymentType = 'tap_to_pay' | 'manual_card_entry';
