export { Org as default } from '@/features/org-settings/Org';
