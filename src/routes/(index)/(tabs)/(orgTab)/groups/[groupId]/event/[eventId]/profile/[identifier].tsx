export { AccountProfilePage as default } from '@/features/profiles/AccountProfilePage';
