export { TransferTicketsPageConfirmTransfer as default } from '@/features/transfers/TransferTicketsPageConfirmTransfer';
