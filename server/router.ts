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
import { pendingEventsRouter } from './routers/pendingEvents';
import { permissionsRouter } from './routers/permissions';
import { recommendationsRouter } from './routers/recommendations';
import { scanningRouter, scanRouter } from './routers/scan';
import { searchRouter } from './routers/search';
import { sharecutsRouter } from './routers/sharecuts';
import { socialRouter } from './routers/social';
import { streamRouter } from './routers/stream';
import { tapToPayRouter } from './routers/tapToPay';
import { termsAcceptanceRouter, termsOfServiceRouter } from './routers/terms';
import { ticketScannerRouter } from './routers/ticketScanner';
import { utilsRouter } from './routers/utils';
import { videoStreamingRouter } from './routers/videoStreaming';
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
  pendingEvents: pendingEventsRouter,
  permissions: permissionsRouter,
  recommendations: recommendationsRouter,
  search: searchRouter,
  scan: scanRouter,
  scanning: scanningRouter,
  sharecuts: sharecutsRouter,
  social: socialRouter,
  stream: streamRouter,
  tapToPay: tapToPayRouter,
  termsAcceptance: termsAcceptanceRouter,
  termsOfService: termsOfServiceRouter,
  ticketScanner: ticketScannerRouter,
  utils: utilsRouter,
  videoStreaming: videoStreamingRouter,
  waitlist: waitlistRouter,
});
export type AppRouter = typeof appRouter;
