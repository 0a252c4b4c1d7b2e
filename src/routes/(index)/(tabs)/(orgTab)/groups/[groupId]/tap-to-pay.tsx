export { TapToPayPage as default } from '@/features/door-sales/TapToPayPage';
