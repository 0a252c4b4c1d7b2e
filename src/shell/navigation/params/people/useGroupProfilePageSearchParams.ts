import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';
import { profileIdentifier } from './useProfilePageSearchParams';

const read = readStrictly(
  z
    .object({ identifier: profileIdentifier })
    .transform(({ identifier }) => ('_id' in identifier ? { groupId: identifier._id } : identifier)),
  'Invalid group profile search params',
);

export const useGroupProfilePageSearchParams = () => useRouteParams(read);
