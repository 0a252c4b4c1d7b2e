export { ProfilePictureSelectionPage as default } from '@/features/onboarding/ProfilePictureSelectionPage';
