export { OrganizationSocialMedia as default } from '@/features/org-settings/OrganizationSocialMedia';
