import { appLinkRoutes } from './appLinks';
import { loginRoutes } from './login';
import { pictureRoutes } from './media/pictures';
import { songAndFilmRoutes } from './media/songsAndFilms';
import { orderRoutes } from './orders';
import { fontRoutes } from './page';
import { sharecutRoutes } from './sharecut';
import { get, type Route } from './site';
import { closeWebViewRoutes } from './stand-ins/payoutOnboarding';
import { placeRoutes } from './stand-ins/places';
import { textPageRoutes } from './textPages';

export const webRoutes: Route[] = [
  get('/sample-gates', ({ site }) => Response.json(site.world.switches)),
  ...pictureRoutes,
  ...songAndFilmRoutes,
  ...placeRoutes,
  ...fontRoutes,
  ...loginRoutes,
  ...textPageRoutes,
  ...orderRoutes,
  ...sharecutRoutes,
  ...closeWebViewRoutes,
  ...appLinkRoutes,
];
