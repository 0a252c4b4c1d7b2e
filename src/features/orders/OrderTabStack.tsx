export { ComingSoonStack as OrderTabStack } from '@/features/coming-soon/ComingSoonStack';
