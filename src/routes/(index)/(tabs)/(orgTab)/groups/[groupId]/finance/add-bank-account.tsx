export { AddBankAccount as default } from '@/features/finance/AddBankAccount';
