export { ComingSoonPage as Unmatched } from '@/features/coming-soon/ComingSoonPage';
