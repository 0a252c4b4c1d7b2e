export { SelectUsernamePage as default } from '@/features/onboarding/SelectUsernamePage';
