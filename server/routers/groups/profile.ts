import { z } from 'zod';
import { objectId, pagedInput, publicProcedure } from '../../trpc';
import { cursorInput } from '../../world/pages';
import { findGroup, groupEventsPage, groupProfile } from '../../world/profiles/groupProfile';

const which = { groupId: objectId.optional(), url: z.string().optional() };

export const profileProcedures = {
  getGroupProfile: publicProcedure
    .input(z.strictObject(which))
    .query(({ ctx: { world, account }, input }) => groupProfile(world, findGroup(world, input), account)),

  getGroupProfileEvents: publicProcedure
    .input(pagedInput({ ...which, limit: z.int().min(1).max(100), cursor: cursorInput }))
    .query(({ ctx: { world, account }, input: { limit, cursor, ...group } }) =>
      groupEventsPage(world, findGroup(world, group), account, { limit, cursor }),
    ),
};
