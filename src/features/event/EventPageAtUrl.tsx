export { ComingSoonPage as EventPageAtUrl } from '@/features/coming-soon/ComingSoonPage';
