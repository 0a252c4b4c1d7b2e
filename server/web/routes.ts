import { answerFileRoutes } from './answerFiles';
import { appRoutes } from './app';
import { loginRoutes } from './login';
import { filmRoutes } from './media/films';
import { fontRoutes } from './media/fonts';
import { pictureRoutes } from './media/pictures';
import { songRoutes } from './media/songs';
import { videoFlyerRoutes } from './media/videoFlyers';
import { orderRoutes } from './orders';
import { sharecutRoutes } from './sharecut';
import { get, type Route } from './site';
import { closeWebViewRoutes } from './stand-ins/payoutOnboarding';
import { placeRoutes } from './stand-ins/places';
import { textRoutes } from './texts';

export const webRoutes: Route[] = [
  get('/sample-gates', ({ site }) => Response.json(site.world.switches)),
  ...pictureRoutes,
  ...songRoutes,
  ...filmRoutes,
  ...placeRoutes,
  ...videoFlyerRoutes,
  ...fontRoutes,
  ...loginRoutes,
  ...textRoutes,
  ...orderRoutes,
  ...answerFileRoutes,
  ...sharecutRoutes,
  ...closeWebViewRoutes,
  ...appRoutes,
];
