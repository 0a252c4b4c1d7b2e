export { ActivityFeedPage as default } from '@/features/activity-feed/ActivityFeedPage';
