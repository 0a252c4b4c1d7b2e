export { MultiSessionEventAnalytics as default } from '@/features/org-event/MultiSessionEventAnalytics';
