import type { PropsWithChildren } from 'react';
import { useSession } from '@/services/session/SessionContext';

/** Shows its content to door staff alone. */
export const RequireTicketScanner = ({ children }: PropsWithChildren) =>
  useSession().isTicketScannerSession ? children : null;
