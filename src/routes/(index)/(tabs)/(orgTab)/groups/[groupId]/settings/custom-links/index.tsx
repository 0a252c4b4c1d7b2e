export { CustomLinks as default } from '@/features/org-settings/CustomLinks';
