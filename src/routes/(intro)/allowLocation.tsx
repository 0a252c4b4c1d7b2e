export { AllowLocation as default } from '@/features/onboarding/AllowLocation';
