export { ComingSoonPage as Magic } from '@/features/coming-soon/ComingSoonPage';
