export { FollowersSocialPage as default } from '@/features/profiles/FollowersSocialPage';
