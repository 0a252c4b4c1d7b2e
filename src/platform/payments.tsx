export { StripeProvider as PaymentProvider } from '@stripe/stripe-react-native';
