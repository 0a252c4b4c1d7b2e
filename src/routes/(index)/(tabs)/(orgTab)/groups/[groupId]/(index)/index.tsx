export { OrganizationHome as default } from '@/features/org-home/OrganizationHome';
