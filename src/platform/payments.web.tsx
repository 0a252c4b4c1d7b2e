import type { StripeProvider } from '@stripe/stripe-react-native';
import type { ComponentProps } from 'react';

export const PaymentProvider = ({ children }: ComponentProps<typeof StripeProvider>) => children;
