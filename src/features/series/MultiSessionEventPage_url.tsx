export { ComingSoonPage as MultiSessionEventPage_url } from '@/features/coming-soon/ComingSoonPage';
