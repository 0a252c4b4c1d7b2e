import { accountsRouter } from './routers/accounts';
import { authRouter } from './routers/auth';
import { checkoutRouter } from './routers/checkout';
import { customCheckoutFieldsRouter } from './routers/customCheckoutFields';
import { eventsRouter } from './routers/events';
import { groupsRouter } from './routers/groups';
import { imagesRouter } from './routers/images';
import { multiSessionEventsRouter } from './routers/multiSessionEvents';
import { notificationsRouter } from './routers/notifications';
import { optInsRouter } from './routers/optIns';
import { orderRouter } from './routers/order';
import { permissionsRouter } from './routers/permissions';
import { recommendationsRouter } from './routers/recommendations';
import { sharecutsRouter } from './routers/sharecuts';
import { socialRouter } from './routers/social';
import { streamRouter } from './routers/stream';
import { termsAcceptanceRouter, termsOfServiceRouter } from './routers/terms';
import { ticketScannerRouter } from './routers/ticketScanner';
import { utilsRouter } from './routers/utils';
import { waitlistRouter } from './routers/waitlist';
import { router } from './trpc';

export const appRouter = router({
  accounts: accountsRouter,
  auth: authRouter,
  checkout: checkoutRouter,
  customCheckoutFields: customCheckoutFieldsRouter,
  events: eventsRouter,
  groups: groupsRouter,
  images: imagesRouter,
  multiSessionEvents: multiSessionEventsRouter,
  notifications: notificationsRouter,
  optIns: optInsRouter,
  order: orderRouter,
  permissions: permissionsRouter,
  recommendations: recommendationsRouter,
  sharecuts: sharecutsRouter,
  social: socialRouter,
  stream: streamRouter,
  termsAcceptance: termsAcceptanceRouter,
  termsOfService: termsOfServiceRouter,
  ticketScanner: ticketScannerRouter,
  utils: utilsRouter,
  waitlist: waitlistRouter,
});
export type AppRouter = typeof appRouter;
