import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(z.object({ eventId: z.string() }), 'Invalid eventId in search params');

export const useEditVisualsSearchParams = () => useRouteParams(read);
