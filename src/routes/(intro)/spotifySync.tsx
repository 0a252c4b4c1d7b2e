export { SpotifySyncScreen as default } from '@/features/onboarding/SpotifySyncScreen';
