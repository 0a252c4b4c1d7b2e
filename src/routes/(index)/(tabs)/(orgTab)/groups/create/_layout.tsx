export { CreateOrganizationStack as default, unstable_settings } from '@/features/org-settings/CreateOrganizationStack';
