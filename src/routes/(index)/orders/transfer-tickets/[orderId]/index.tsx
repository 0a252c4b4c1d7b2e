export { TransferTicketsPage as default } from '@/features/transfers/TransferTicketsPage';
