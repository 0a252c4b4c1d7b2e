import { z } from 'zod';
import { booleanText } from '../booleanText';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({
    withContactsModalOpen: booleanText('withContactsModalOpen').prefault('false'),
    initialTab: z.enum(['Accounts', 'Organizations']).default('Accounts'),
  }),
  'Invalid following page search params',
);

export const useFollowingPageSearchParams = () => useRouteParams(read);
