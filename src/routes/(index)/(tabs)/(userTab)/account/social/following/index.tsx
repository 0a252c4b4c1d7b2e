export { FollowingSocialPage as default } from '@/features/profiles/FollowingSocialPage';
