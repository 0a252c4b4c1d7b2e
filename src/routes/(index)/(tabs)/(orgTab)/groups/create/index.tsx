export { CreateOrganization as default } from '@/features/org-settings/CreateOrganization';
