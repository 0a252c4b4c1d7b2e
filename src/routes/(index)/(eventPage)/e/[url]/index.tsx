export { EventPageAtUrl as default } from '@/features/event/EventPageAtUrl';
