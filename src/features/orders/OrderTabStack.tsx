export { PlainStack as OrderTabStack } from '@/shell/navigation/PlainStack';
