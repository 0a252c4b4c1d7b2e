export { OrgOrdersPage as default } from '@/features/org-orders/OrgOrdersPage';
