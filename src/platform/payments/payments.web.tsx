import { createStandInBankToken } from './bankToken';
import type { PaymentProviderProps } from './paymentSheet';
import { presentDeferredStandInSheet, presentStandInSheet } from './standInPayments';

export const PaymentProvider = ({ children }: PaymentProviderProps) => children;

export const usePaymentSheet = () => presentStandInSheet;

export const useDeferredPaymentSheet = () => presentDeferredStandInSheet;

export const useCreateBankToken = () => createStandInBankToken;
