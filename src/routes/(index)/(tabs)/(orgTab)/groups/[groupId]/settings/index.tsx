export { OrganizationSettings as default } from '@/features/org-settings/OrganizationSettings';
