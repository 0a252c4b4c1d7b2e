export { OrderTransfers as default } from '@/features/transfers/OrderTransfers';
