import type { PropsWithChildren } from 'react';
import { useSession } from '@/services/session/SessionContext';

/** Shows its content to everybody but door staff. */
export const ProhibitForTicketScanner = ({ children }: PropsWithChildren) =>
  useSession().isTicketScannerSession ? null : children;
