export { PlainStack as BaseStack } from '@/shell/navigation/PlainStack';
