export { TicketScanners as default } from '@/features/scanner/TicketScanners';
