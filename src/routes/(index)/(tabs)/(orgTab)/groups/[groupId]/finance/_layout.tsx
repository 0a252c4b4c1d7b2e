export { FinanceLayout as default } from '@/features/org-home/FinanceLayout';
