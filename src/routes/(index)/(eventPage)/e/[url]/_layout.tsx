export { EventPageLayout as default } from '@/shell/start/EventPageLayout';
