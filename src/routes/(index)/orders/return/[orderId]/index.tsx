export { ReturnTickets as default } from '@/features/returns/ReturnTickets';
