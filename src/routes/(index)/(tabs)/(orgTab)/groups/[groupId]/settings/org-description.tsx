export { OrganizationDescription as default } from '@/features/org-settings/OrganizationDescription';
