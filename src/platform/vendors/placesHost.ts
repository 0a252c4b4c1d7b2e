/** Where a build with a key asks for places. */
export const PLACES_HOST: string | undefined = 'https://maps.googleapis.com';
