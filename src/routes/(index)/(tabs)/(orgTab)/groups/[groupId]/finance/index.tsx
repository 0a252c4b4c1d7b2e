export { FinancePage as default } from '@/features/finance/FinancePage';
