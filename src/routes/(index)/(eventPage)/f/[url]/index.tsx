export { EventPageAtShortUrl as default } from '@/features/event/EventPageAtShortUrl';
