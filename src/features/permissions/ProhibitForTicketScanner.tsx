import type { PropsWithChildren } from 'react';
import { useSession } from '@/services/session/SessionContext';

/** For everybody but door staff. */
export const ProhibitForTicketScanner = ({ children }: PropsWithChildren) =>
  useSession().isTicketScannerSession ? null : children;
