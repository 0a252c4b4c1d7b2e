export { ManagePayoutMethod as default } from '@/features/finance/ManagePayoutMethod';
