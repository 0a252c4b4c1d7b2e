export { ViewTransfer as default } from '@/features/transfers/ViewTransfer';
