export { TapToPayStack as default } from '@/features/org-home/EventStack';
