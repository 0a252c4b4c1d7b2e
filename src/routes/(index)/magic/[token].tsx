export { Magic as default } from '@/features/sign-in/Magic';
