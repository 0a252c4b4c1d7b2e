import { z } from 'zod';
import { zobjectId } from '@/domain/ids';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { strictParams } from './routeParams';

const createEventParams = z.object({ groupId: z.string().optional(), pendingEventId: z.string().optional() });

export const useCreateEventSearchParams = strictParams(createEventParams, 'Invalid createEvent search params');

export function useSetCreateEventSearchParams() {
  const params = useCreateEventSearchParams();
  const { setParams } = useSafeRouter();
  const setCreateEventSearchParams = (partial: z.infer<typeof createEventParams>) =>
    setParams({ ...params, ...partial });
  return { setCreateEventSearchParams };
}

export const useCreateEventChooseParentCategorySearchParams = strictParams(
  z.object({ pendingEventId: zobjectId, groupId: zobjectId.optional() }),
  'Invalid create event choose parent category search params',
);

export const useEditVisualsSearchParams = strictParams(
  z.object({ eventId: z.string() }),
  'Invalid eventId in search params',
);
