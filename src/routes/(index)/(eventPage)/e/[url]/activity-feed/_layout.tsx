export { PlainStack as default } from '@/shell/navigation/PlainStack';
