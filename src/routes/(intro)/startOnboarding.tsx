export { StartOnboarding as default } from '@/features/onboarding/StartOnboarding';
