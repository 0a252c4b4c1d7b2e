export { BlockingPage as default } from '@/features/profiles/BlockingPage';
