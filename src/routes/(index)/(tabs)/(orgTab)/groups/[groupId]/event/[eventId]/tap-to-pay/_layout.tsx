export { TapToPayStack as default } from '@/features/door-sales/TapToPayStack';
