export { ActivityFeedLayout as default } from '@/features/activity-feed/ActivityFeedLayout';
