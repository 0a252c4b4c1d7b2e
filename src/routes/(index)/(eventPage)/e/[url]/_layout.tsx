export { EventPageLayout as default } from '@/start/EventPageLayout';
