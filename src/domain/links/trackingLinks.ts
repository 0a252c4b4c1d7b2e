// What the app's own surfaces put on the links to events, so that organizers see where their guests came from.
export const DEFAULT_VEXO_TRACKING_LINK = 'vexo';
export const DEFAULT_EVENTSERIES_TRACKING_LINK = 'vexo-series';
export const VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK = 'vexo-spotify';
export const VEXO_PLAYLIST_TRACKING_LINK_PREFIX = 'vexo-playlist-';

export const VEXO_TRACKING_LINKS = [
  DEFAULT_VEXO_TRACKING_LINK,
  DEFAULT_EVENTSERIES_TRACKING_LINK,
  VEXO_CAROUSEL_SPOTIFY_TRACKING_LINK,
];

export const isTrackingLinkValueFromVexoMarketplace = (value?: string | null): boolean =>
  !!value && (VEXO_TRACKING_LINKS.includes(value) || value.startsWith(VEXO_PLAYLIST_TRACKING_LINK_PREFIX));
