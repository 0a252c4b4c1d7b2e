export { ComingSoonPage as OrdersPage } from '@/features/coming-soon/ComingSoonPage';
