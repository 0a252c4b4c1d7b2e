import type { Sessions } from '../world/accounts/sessions';
import type { World } from '../world/world';

/** What the pages and files beside the procedures are served from. */
export type Site = {
  world: World;
  sessions: Sessions;
  appOrigins: string[];
  ownOrigins: string[];
  isDevelopment: boolean;
};

type Visit = { request: Request; url: URL; params: string[]; site: Site };
export type Route = { method: string; path: RegExp; handle: (visit: Visit) => Response | Promise<Response> };

/** A route by its address, in which `:name` stands for one segment and `*` for the rest. */
export const route = (method: string, address: string, handle: Route['handle']): Route => ({
  method,
  path: new RegExp(`^${address.replaceAll('.', '\\.').replace(/:\w+/g, '([^/]+)').replace('*', '(.*)')}/?$`),
  handle,
});

export const get = (address: string, handle: Route['handle']) => route('GET', address, handle);
export const post = (address: string, handle: Route['handle']) => route('POST', address, handle);
