import type { PaymentProviderProps } from './paymentSheet';
import { presentStandInSheet } from './standInPayments';

export const PaymentProvider = ({ children }: PaymentProviderProps) => children;

export const usePaymentSheet = () => presentStandInSheet;
