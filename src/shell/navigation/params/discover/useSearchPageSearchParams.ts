import { z } from 'zod';
import { strictParams } from '../routeParams';

export const useSearchPageSearchParams = strictParams(
  z.object({ q: z.string().default('') }).transform(({ q }) => ({ searchQuery: q })),
  'Invalid search page search params',
);
