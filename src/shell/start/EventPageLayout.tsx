export { PlainStack as EventPageLayout } from '@/shell/navigation/PlainStack';
