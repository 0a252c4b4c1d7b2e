import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({ guestlistEventId: z.string().optional() }),
  'Invalid account profile context search params',
);

export const useAccountProfilePageContextParams = () => useRouteParams(read);
