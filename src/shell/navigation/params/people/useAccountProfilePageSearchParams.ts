import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';
import { profileIdentifier } from './useProfilePageSearchParams';

const read = readStrictly(
  z
    .object({ identifier: profileIdentifier })
    .transform(({ identifier }) =>
      '_id' in identifier ? { accountId: identifier._id } : { username: identifier.url },
    ),
  'Invalid account profile search params',
);

export const useAccountProfilePageSearchParams = () => useRouteParams(read);
