export { BirthdaySelectionPage as default } from '@/features/onboarding/BirthdaySelectionPage';
