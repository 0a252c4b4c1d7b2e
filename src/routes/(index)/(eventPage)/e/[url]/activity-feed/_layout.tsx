export { ComingSoonStack as default } from '@/features/coming-soon/ComingSoonStack';
