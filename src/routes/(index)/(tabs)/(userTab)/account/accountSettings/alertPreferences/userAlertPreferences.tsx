export { UserAlertPreferences as default } from '@/features/opt-ins/UserAlertPreferences';
