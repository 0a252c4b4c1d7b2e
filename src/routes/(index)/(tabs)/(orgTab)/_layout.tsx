export { ComingSoonOrgTabStack as default } from '@/features/coming-soon/ComingSoonStack';
