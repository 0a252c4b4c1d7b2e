import { accountsRouter } from './routers/accounts';
import { authRouter } from './routers/auth';
import { categoriesRouter } from './routers/categories';
import { checkoutRouter } from './routers/checkout';
import { customCheckoutFieldsRouter } from './routers/customCheckoutFields';
import { eventsRouter } from './routers/events';
import { groupsRouter } from './routers/groups';
import { guestlistRouter } from './routers/guestlist';
import { imagesRouter } from './routers/images';
import { intercomRouter } from './routers/intercom';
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
import { spotifyOAuthRouter } from './routers/spotifyOAuth';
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
  categories: categoriesRouter,
  checkout: checkoutRouter,
  customCheckoutFields: customCheckoutFieldsRouter,
  events: eventsRouter,
  groups: groupsRouter,
  guestlist: guestlistRouter,
  images: imagesRouter,
  intercom: intercomRouter,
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
  spotifyOAuth: spotifyOAuthRouter,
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
