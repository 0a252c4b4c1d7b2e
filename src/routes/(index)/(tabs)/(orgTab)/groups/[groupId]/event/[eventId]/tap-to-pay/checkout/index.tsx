export { TapToPayCheckoutPage as default } from '@/features/door-sales/TapToPayCheckoutPage';
