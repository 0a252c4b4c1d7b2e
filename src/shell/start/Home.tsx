export { ComingSoonPage as Home } from '@/features/coming-soon/ComingSoonPage';
