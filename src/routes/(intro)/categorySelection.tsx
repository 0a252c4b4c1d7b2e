export { CategorySelectionPage as default } from '@/features/onboarding/CategorySelectionPage';
