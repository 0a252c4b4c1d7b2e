export { OrganizationContactInfo as default } from '@/features/org-settings/OrganizationContactInfo';
