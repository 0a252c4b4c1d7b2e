export { AdvancedAccountSettings as default } from '@/features/account/AdvancedAccountSettings';
