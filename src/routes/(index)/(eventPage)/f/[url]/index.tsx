export { EventPageAtShortUrl as default } from '@/features/event/EventPage';
