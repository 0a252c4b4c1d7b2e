export { GroupAlertPreferences as default } from '@/features/opt-ins/GroupAlertPreferences';
