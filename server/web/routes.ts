import { pictureRoutes } from './pictures';
import { get, type Route } from './site';

export const webRoutes: Route[] = [
  get('/sample-gates', ({ site }) => Response.json(site.world.switches)),
  ...pictureRoutes,
];
