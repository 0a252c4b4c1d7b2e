import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

export type Attendee = RouterInputs['events']['isAttendeeLikedByRequester'];

export const useIsAttendeeLikedByRequester = (attendee: Attendee, options?: QueryChoices) =>
  useQuery(trpc.events.isAttendeeLikedByRequester.queryOptions(attendee, options));
