export { PlainStack as Layout } from '@/shell/navigation/PlainStack';
