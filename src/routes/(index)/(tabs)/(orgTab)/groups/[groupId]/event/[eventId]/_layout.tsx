export { EventStack as default } from '@/features/org-home/EventStack';
