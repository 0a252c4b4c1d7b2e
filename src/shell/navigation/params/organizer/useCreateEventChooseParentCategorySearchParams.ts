import { z } from 'zod';
import { zobjectId } from '@/domain/ids';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({ pendingEventId: zobjectId, groupId: zobjectId.optional() }),
  'Invalid create event choose parent category search params',
);

export const useCreateEventChooseParentCategorySearchParams = () => useRouteParams(read);
