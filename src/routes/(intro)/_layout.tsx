export { IntroStack as default } from '@/features/onboarding/IntroStack';
