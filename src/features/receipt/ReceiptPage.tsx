export { ComingSoonPage as ReceiptPage } from '@/features/coming-soon/ComingSoonPage';
