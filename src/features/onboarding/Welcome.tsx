export { ComingSoonPage as Welcome } from '@/features/coming-soon/ComingSoonPage';
