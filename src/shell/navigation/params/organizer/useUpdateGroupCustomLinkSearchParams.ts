import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({ linkIndex: z.coerce.number().optional() }),
  'Invalid update group custom link search params',
);

export const useUpdateGroupCustomLinkSearchParams = () => useRouteParams(read);
