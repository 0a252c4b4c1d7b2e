export { GroupStack as default } from '@/features/org-home/GroupStack';
