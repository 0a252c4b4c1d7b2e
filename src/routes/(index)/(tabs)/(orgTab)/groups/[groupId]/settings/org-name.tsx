export { OrgName as default } from '@/features/org-settings/OrgName';
