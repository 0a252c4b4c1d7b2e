export { UserTabStack as default, unstable_settings } from '@/features/account/UserTabStack';
