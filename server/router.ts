import { accountsRouter } from './routers/accounts';
import { authRouter } from './routers/auth';
import { eventsRouter } from './routers/events';
import { groupsRouter } from './routers/groups';
import { multiSessionEventsRouter } from './routers/multiSessionEvents';
import { permissionsRouter } from './routers/permissions';
import { socialRouter } from './routers/social';
import { termsAcceptanceRouter, termsOfServiceRouter } from './routers/terms';
import { ticketScannerRouter } from './routers/ticketScanner';
import { waitlistRouter } from './routers/waitlist';
import { router } from './trpc';

export const appRouter = router({
  accounts: accountsRouter,
  auth: authRouter,
  events: eventsRouter,
  groups: groupsRouter,
  multiSessionEvents: multiSessionEventsRouter,
  permissions: permissionsRouter,
  social: socialRouter,
  termsAcceptance: termsAcceptanceRouter,
  termsOfService: termsOfServiceRouter,
  ticketScanner: ticketScannerRouter,
  waitlist: waitlistRouter,
});
export type AppRouter = typeof appRouter;
