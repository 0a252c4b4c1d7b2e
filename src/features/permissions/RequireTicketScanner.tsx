import type { PropsWithChildren } from 'react';
import { useSession } from '@/services/session/SessionContext';

/** For door staff alone. */
export const RequireTicketScanner = ({ children }: PropsWithChildren) =>
  useSession().isTicketScannerSession ? children : null;
