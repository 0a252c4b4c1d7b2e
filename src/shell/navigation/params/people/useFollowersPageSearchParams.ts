import { z } from 'zod';
import { booleanText } from '../booleanText';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({ withContactsModalOpen: booleanText('withContactsModalOpen').prefault('false') }),
  'Invalid followers page search params',
);

export const useFollowersPageSearchParams = () => useRouteParams(read);
