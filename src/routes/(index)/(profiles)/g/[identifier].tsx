export { GroupProfilePage as default } from '@/features/profiles/GroupProfilePage';
