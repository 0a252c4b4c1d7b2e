export { EventOverviewPage as default } from '@/features/org-event/EventOverviewPage';
