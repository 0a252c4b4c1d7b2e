import { initTRPC, TRPCError } from '@trpc/server';
import { ZodError, z } from 'zod';
import { answerOnce } from './answerOnce';
import type { SessionClaims, Sessions } from './world/accounts/sessions';
import type { Actor } from './world/groups/rights';
import { Refusal } from './world/refusal';
import type { World } from './world/world';

/** Who is asking, as the signed token says. */
export type Viewer = Actor & { claims: SessionClaims };
export type Context = {
  world: World;
  sessions: Sessions;
  viewer: Viewer | null;
  deviceId?: string;
  /** Names a write and who sent it. A repeated call brings the same name. */
  call?: string;
  intercomSecret?: string;
};

const readableIssues = (error: ZodError) => [...new Set(error.issues.map((issue) => issue.message))].join('. ');

/** The app shows a failure's message. That of a crash is for the server's log alone. */
function messageForPeople({ cause, code, message }: TRPCError) {
  if (cause instanceof ZodError) return readableIssues(cause);
  return code === 'INTERNAL_SERVER_ERROR' ? 'The fault is on our side. Please try again.' : message;
}

const t = initTRPC.context<Context>().create({
  isDev: false, // no stack traces in answers
  errorFormatter: ({ shape, error }) => ({ ...shape, message: messageForPeople(error) }),
});

export const router = t.router;
export const createCallerFactory = t.createCallerFactory;

const onceProcedure = t.procedure.use(({ ctx: { world, call }, type, path, next }) =>
  type === 'mutation' && call ? answerOnce(world, `${path} ${call}`, () => next()) : next(),
);

/** Open to everybody. A visitor has no `viewer`, and neither has a person whose token is no longer good. */
export const publicProcedure = onceProcedure.use(async ({ ctx, next }) => {
  const account = ctx.viewer?.type === 'account' ? ctx.viewer.account : undefined;
  const result = await next({ ctx: { account, visitor: { account, deviceId: ctx.deviceId } } });
  if (!result.ok && result.error.cause instanceof Refusal) {
    const { code, message } = result.error.cause;
    throw new TRPCError({ code, message });
  }
  return result;
});

/** For any session: an account or door staff. */
export const sessionProcedure = publicProcedure.use(({ ctx, next }) => {
  if (!ctx.viewer) throw new TRPCError({ code: 'UNAUTHORIZED', message: 'Please sign in.' });
  return next({ ctx: { viewer: ctx.viewer } });
});

/** For people with an account. */
export const accountProcedure = sessionProcedure.use(({ ctx, next }) => {
  if (!ctx.account) throw new TRPCError({ code: 'FORBIDDEN', message: 'This needs an account.' });
  return next({ ctx: { account: ctx.account } });
});

/** For people who sell at a door. Door staff share a PIN, so each sign-in sells for itself. */
export const sellerProcedure = sessionProcedure.use(({ ctx, next }) =>
  next({ ctx: { seller: { ...ctx.viewer, loginId: ctx.viewer.claims.session } } }),
);

export const objectId = z.string().regex(/^[0-9a-f]{24}$/, 'Not a valid ObjectId');

/** Tickets of one order, each named once. */
export const ticketIdsInput = z
  .array(objectId)
  .max(10_000)
  .refine((ids) => new Set(ids).size === ids.length, 'A ticket is named twice.');

/** The input of a paged read. The query client adds `direction` to it. */
export const pagedInput = <Shape extends z.ZodRawShape>(shape: Shape) =>
  z.strictObject({ ...shape, direction: z.enum(['forward', 'backward']).optional() });

export const ticketLine = z.strictObject({
  resourceId: objectId,
  quantity: z.int().min(1).max(10_000),
  resourceType: z.literal('ticket'),
});

/** Answers to the organizer's questions. The app sends the questions back too, which nobody reads. */
export const answersInput = z
  .array(
    z.object({
      fieldId: objectId,
      answer: z.string().max(5000, 'That answer is too long.').optional(),
      answers: z.array(z.string()).optional(),
      url: z.string().optional(),
    }),
  )
  .max(200);
