export { AccountSettingsScreen as default } from '@/features/account/AccountSettingsScreen';
