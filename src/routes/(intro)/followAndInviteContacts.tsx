export { FollowAndInviteContactsPage as default } from '@/features/onboarding/FollowAndInviteContactsPage';
