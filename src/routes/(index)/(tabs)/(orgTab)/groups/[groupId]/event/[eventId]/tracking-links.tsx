export { TrackingLinksPage as default } from '@/features/org-event/TrackingLinksPage';
