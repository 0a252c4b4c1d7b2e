/** Where the web pages and pictures of this deployment are. */
type WebOrigins = {
  production: string;
  staging: string;
  development: string;
  /** The server that this process was told to use, if any: signed-in web pages then come from there. */
  api?: string;
  /** The public store of default pictures. The production origin serves it when nothing else is set. */
  assets?: string;
  /** The public store of the attendee badges. */
  badges?: string;
};

const origins: WebOrigins = {
  production: 'http://127.0.0.1:4000',
  staging: 'http://127.0.0.1:4000',
  development: 'http://localhost:4000',
};

/**
 * Called once by the host, before it loads anything else of this library: the addresses of default pictures are
 * constants, made when their modules load. An empty address keeps the default; a "/" at its end is dropped.
 */
export function setWebOrigins(given: Partial<WebOrigins>) {
  for (const [name, origin] of Object.entries(given)) {
    if (origin) origins[name as keyof WebOrigins] = origin.replace(/\/+$/, '');
  }
}

export const getWebOrigins = (): Readonly<WebOrigins> => origins;

/** The address of a file in the public store of default pictures. */
export const assetUrl = (path: string) => `${origins.assets ?? origins.production}${path}`;

/** The origin that links and signed-in web pages start with. */
export function getBaseUrl(port?: number, environment = 'production'): string {
  if (origins.api) return origins.api;
  if (environment === 'staging') return origins.staging;
  if (environment === 'development') return port ? `http://localhost:${port}` : origins.development;
  return origins.production;
}

export function getClientBaseUrl(environment = 'production'): string {
  if (environment === 'staging') return origins.staging;
  if (environment === 'development') return 'http://127.0.0.1:3000';
  return origins.production;
}
