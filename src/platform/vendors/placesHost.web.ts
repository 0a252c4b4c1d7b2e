/** The service refuses calls from web pages: they go through our own server, which holds the key. */
export const PLACES_HOST: string | undefined = undefined;
