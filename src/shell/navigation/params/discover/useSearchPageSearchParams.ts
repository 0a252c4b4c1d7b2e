import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({ q: z.string().default('') }).transform(({ q }) => ({ searchQuery: q })),
  'Invalid search page search params',
);

export const useSearchPageSearchParams = () => useRouteParams(read);
