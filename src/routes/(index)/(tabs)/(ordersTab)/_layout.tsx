export { OrderTabStack as default } from '@/features/orders/OrderTabStack';
