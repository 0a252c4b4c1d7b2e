import type { PropsWithChildren, ReactNode } from 'react';
import type { PermissionKey } from '@/domain/groups/permissions';
import { useOwnParams } from '@/services/navigation/useOwnParams';
import { useSession } from '@/services/session/SessionContext';
import { GATE_FRESHNESS, useCheckPermissions } from './useCheckPermissions';

export interface RequirePermissionsProps {
  children: (state: { isLoading: boolean }) => ReactNode;
  /** All of them must hold. */
  requiredPermissions: readonly PermissionKey[];
  /** Takes the two ids from the route. A sheet has no route: hand them in there. */
  usePathParams?: boolean;
  groupId?: string;
  eventId?: string;
  /** Decides for door staff, whatever their rights are. */
  ticketScannerOverride?: boolean;
  noPermissionComponent?: ReactNode;
  /** Keeps the content while the rights are not known: what it opens asks for them itself. */
  unlessRefused?: boolean;
}

/** Hides what the user may not use. The server refuses it all the same. */
export function RequirePermissions({ usePathParams, ...gate }: RequirePermissionsProps) {
  const { isTicketScannerSession } = useSession();
  const routeParams = useOwnParams();
  const ids = usePathParams ? readIds(routeParams) : undefined;

  if (isTicketScannerSession && gate.ticketScannerOverride !== undefined) {
    return <TicketScannerPermissionCheck {...gate} />;
  }
  return <NotTicketScannerPermissionCheck {...gate} {...ids} />;
}

function readIds({ groupId, eventId }: Record<string, string | string[] | undefined>) {
  const fault = (message: string) => new Error(`In RequirePermissions: ${message}`);
  if (!groupId) throw fault('groupId must be in the path params');
  if (Array.isArray(groupId) || Array.isArray(eventId)) {
    throw fault('There may only be one groupId and eventId in path params');
  }
  return { groupId, eventId };
}

const TicketScannerPermissionCheck = ({
  ticketScannerOverride,
  noPermissionComponent,
  children,
}: RequirePermissionsProps) => (ticketScannerOverride ? children({ isLoading: false }) : noPermissionComponent);

function NotTicketScannerPermissionCheck({
  requiredPermissions,
  groupId,
  eventId,
  noPermissionComponent,
  unlessRefused = false,
  children,
}: RequirePermissionsProps) {
  const gate = useCheckPermissions(requiredPermissions, groupId, eventId, GATE_FRESHNESS);
  const { hasPermission, isKnown, isLoading } = gate;
  return hasPermission || (unlessRefused && !isKnown) ? children({ isLoading }) : noPermissionComponent;
}

/** Shows its content to door staff alone. */
export const RequireTicketScanner = ({ children }: PropsWithChildren) =>
  useSession().isTicketScannerSession ? children : null;

/** Shows its content to everybody but door staff. */
export const ProhibitForTicketScanner = ({ children }: PropsWithChildren) =>
  useSession().isTicketScannerSession ? null : children;
