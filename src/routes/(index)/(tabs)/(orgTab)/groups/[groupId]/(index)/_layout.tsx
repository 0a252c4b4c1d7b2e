export { IndexLayout as default } from '@/features/org-home/GroupStack';
