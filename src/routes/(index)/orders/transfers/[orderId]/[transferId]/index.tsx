export { ComingSoonPage as default } from '@/features/coming-soon/ComingSoonPage';
