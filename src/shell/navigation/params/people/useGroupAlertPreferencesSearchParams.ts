import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(z.object({ id: z.string() }), 'Invalid group alert preferences search params');

export const useGroupAlertPreferencesSearchParams = () => useRouteParams(read);
