import { z } from 'zod';
import { readStrictly, useRouteParams } from '../routeParams';

const schema = z.object({ groupId: z.string().optional(), pendingEventId: z.string().optional() });
export type CreateEventSearchParams = z.infer<typeof schema>;

const read = readStrictly(schema, 'Invalid createEvent search params');

export const useCreateEventSearchParams = () => useRouteParams(read);
