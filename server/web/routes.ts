import { appRoutes } from './app';
import { fontRoutes } from './fonts';
import { loginRoutes } from './login';
import { orderRoutes } from './orders';
import { pictureRoutes } from './pictures';
import { get, type Route } from './site';
import { songRoutes } from './songs';
import { textRoutes } from './texts';

export const webRoutes: Route[] = [
  get('/sample-gates', ({ site }) => Response.json(site.world.switches)),
  ...pictureRoutes,
  ...songRoutes,
  ...fontRoutes,
  ...loginRoutes,
  ...textRoutes,
  ...orderRoutes,
  ...appRoutes,
];
