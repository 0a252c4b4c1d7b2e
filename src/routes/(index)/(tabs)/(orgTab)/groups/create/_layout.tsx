export { CreateOrganizationStack as default } from '@/features/org-settings/CreateOrganizationStack';
