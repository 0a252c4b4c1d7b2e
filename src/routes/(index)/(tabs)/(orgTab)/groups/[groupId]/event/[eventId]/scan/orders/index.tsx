export { OrdersPageInScanStack as default } from '@/features/scanner/OrdersPageInScanStack';
