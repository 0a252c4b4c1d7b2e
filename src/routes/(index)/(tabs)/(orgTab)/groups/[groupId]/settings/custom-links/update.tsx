export { UpdateCustomLink as default } from '@/features/org-settings/UpdateCustomLink';
