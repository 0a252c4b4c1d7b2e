import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

/** Rights by the id of an organization or an event, then by key. An absent one is not granted. */
export type PermissionsMap = RouterOutputs['permissions']['hasPermissionsEnabled'];

export const useHasPermissionEnabled = (
  input: RouterInputs['permissions']['hasPermissionsEnabled'],
  options?: QueryChoices,
) => useQuery(trpc.permissions.hasPermissionsEnabled.queryOptions(input, options));
