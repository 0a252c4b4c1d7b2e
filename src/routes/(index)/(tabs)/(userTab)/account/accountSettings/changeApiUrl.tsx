export { ChangeApiUrl as default } from '@/features/debug/ChangeApiUrl';
