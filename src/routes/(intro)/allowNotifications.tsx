export { AllowNotifications as default } from '@/features/onboarding/AllowNotifications';
