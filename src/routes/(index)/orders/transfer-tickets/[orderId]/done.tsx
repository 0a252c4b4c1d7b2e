export { TransferTicketsPageDone as default } from '@/features/transfers/TransferTicketsPageDone';
