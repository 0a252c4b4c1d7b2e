export { ContactSync as default } from '@/features/onboarding/ContactSync';
