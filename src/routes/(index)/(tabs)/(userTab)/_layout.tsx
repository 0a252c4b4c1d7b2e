export { UserTabStack as default } from '@/features/account/UserTabStack';
