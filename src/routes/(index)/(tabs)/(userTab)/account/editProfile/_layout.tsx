export { EditProfileStack as default, unstable_settings } from '@/features/account/EditProfileStack';
