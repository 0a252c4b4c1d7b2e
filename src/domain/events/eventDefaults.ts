import { publicCartCreationOrigins } from '../money/payments';
import { assetUrl } from '../origins';

export const DEFAULT_ACCENT_COLOR = '#FFFFFF';
export const DEFAULT_LINEUP_SECTION_TITLE = 'Event Features';
/** Shown in place of a location that is hidden or missing. */
export const HIDDEN_LOCATION_COPY = 'Location TBA';

export const DEFAULT_FLYER_PLACEHOLDERS = [
  assetUrl('/create-event-flyer-placeholders/Default_Flyer_Placeholder_2.webp'),
  assetUrl('/create-event-flyer-placeholders/Default_Flyer_Placeholder.webp'),
] as const;
export const DEFAULT_FLYER_PLACEHOLDER_DARK = DEFAULT_FLYER_PLACEHOLDERS[0];
export const DEFAULT_FLYER_PLACEHOLDER_LIGHT = assetUrl(
  '/create-event-default-flyers/Default_Flyer_Placeholder_light.webp',
);

export const getRandomCreateEventFlyerPlaceholder = () =>
  DEFAULT_FLYER_PLACEHOLDERS[Math.floor(Math.random() * DEFAULT_FLYER_PLACEHOLDERS.length)];

/** The number of tickets left is shown only below this. */
export const TICKET_AVAILABLE_OBFUSCATED_COUNT = 15;
export const TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT = publicCartCreationOrigins;

export const ALLOWED_IMAGE_FORMATS = ['image/jpeg', 'image/png', 'application/pdf', 'image/heic'] as const;
export const MAX_FILE_UPLOAD_SIZE = 8_000_000;

export const ModalType = {
  EVENT_SERVICES_PHOTOGRAPHER_MODAL: 'EVENT_SERVICES_PHOTOGRAPHER_MODAL',
} as const;

export const eventMusicTypes = [
  'House',
  'Techno',
  'R&B',
  'Hip-Hop & Trap',
  'Jazz',
  'Reggaeton & Latin',
  'Indie & Alternative',
  'Acoustic',
  'Orchestral',
  'Afrobeats',
  '70s',
  '80s',
  '90s',
  '2000s',
  'Classical',
  'Disco',
  'Electronic',
  'Drum & Bass',
  'Karaoke Music',
  'Pop',
  'Dubstep',
  'Amapiano',
  'Punk',
  'Rock',
  'Trance',
  'Soul',
  'Country',
  'Baile Funk',
  'Dancehall',
  'Top 40',
  'Dembow',
  'Reggae',
  'Blues',
  'Metal',
  'Christian & Gospel',
  'Afrohouse',
  'Caribbean',
  'Arab',
  'Ambient',
  'Showtunes and Broadway',
  'Funk',
] as const;

/** A background for the initials of people without a picture: dark enough for white letters, the same every time. */
export function getHSLFromName(name: string) {
  let hash = 0;
  for (const character of name) hash = (hash * 31 + (character.codePointAt(0) ?? 0)) >>> 0;
  return `hsl(${hash % 360}, 55%, 30%)`;
}
