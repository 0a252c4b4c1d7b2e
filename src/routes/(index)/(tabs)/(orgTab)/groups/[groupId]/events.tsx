export { EventsPage as default } from '@/features/org-home/EventsPage';
