export { ChangePhone as default } from '@/features/account/ChangePhone';
