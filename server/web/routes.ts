import { answerFileRoutes } from './answerFiles';
import { appRoutes } from './app';
import { filmRoutes } from './films';
import { fontRoutes } from './fonts';
import { loginRoutes } from './login';
import { orderRoutes } from './orders';
import { closeWebViewRoutes } from './payoutOnboarding';
import { pictureRoutes } from './pictures';
import { placeRoutes } from './places';
import { sharecutRoutes } from './sharecut';
import { get, type Route } from './site';
import { songRoutes } from './songs';
import { textRoutes } from './texts';
import { videoFlyerRoutes } from './videoFlyers';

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
