export { ComingSoonPage as EventPageAtShortUrl } from '@/features/coming-soon/ComingSoonPage';
