export { TransferTicketsPageAddRecipient as default } from '@/features/transfers/TransferTicketsPageAddRecipient';
