export { ComingSoonPage as MultiSessionEventPage_hexUrl } from '@/features/coming-soon/ComingSoonPage';
