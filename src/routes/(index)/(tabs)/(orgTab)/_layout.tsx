export { OrgTabStack as default } from '@/features/org-home/OrgTabStack';
