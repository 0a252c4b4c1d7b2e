export { OrderPage as default } from '@/features/org-orders/OrderPage';
