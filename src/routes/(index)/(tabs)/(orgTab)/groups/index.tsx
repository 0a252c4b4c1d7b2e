export { Org as default } from '@/features/org-home/Org';
