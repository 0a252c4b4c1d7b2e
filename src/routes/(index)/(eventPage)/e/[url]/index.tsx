export { EventPageAtUrl as default } from '@/features/event/EventPage';
