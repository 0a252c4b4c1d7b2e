import { z } from 'zod';
import { zobjectId } from '@/domain/ids';
import { readStrictly, useRouteParams } from '../routeParams';

const ID_PREFIX = 'id:';

/** A profile's route holds "id:" and its id, or its public name. */
export const profileIdentifier = z.union([
  z
    .string()
    .startsWith(ID_PREFIX)
    .transform((text) => text.slice(ID_PREFIX.length))
    .pipe(zobjectId)
    .transform((_id) => ({ _id })),
  z
    .string()
    .refine((text) => !text.startsWith(ID_PREFIX))
    .transform((url) => ({ url })),
]);

const read = readStrictly(
  z.object({ identifier: profileIdentifier }).transform(({ identifier }) => identifier),
  'Invalid profile search params',
);

export const useProfilePageSearchParams = () => useRouteParams(read);
