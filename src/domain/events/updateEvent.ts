import { z } from 'zod';
import { zNullishCleanedString } from '../cleanedValues';
import { zobjectId } from '../ids';
import { cleanYoutubeVideoUrl, INVALID_YOUTUBE_URL_ERROR_MESSAGE, isValidYoutubeUrl } from '../links/youtube';
import { eventTicketSchema } from '../tickets/ticketSchema';
import { eventLineUpSchema } from './lineupSchema';
import { RefinedEventRecurrence } from './recurrence/validation';
import { MultisessionBulkUpdateOptionZodSchema } from './seriesUpdate';
import { CustomEventPageFonts } from './titleFonts';
import { trackingPixelsSchema } from './trackingPixels';

export const venueSchema = z.object({
  name: z.string(),
  address: z.string(),
  images: z.array(z.string()).nullish(),
  googlePlaceId: z.string().optional(),
});

/** Longitude first. */
export const locationPointSchema = z.object({
  type: z.literal('Point'),
  coordinates: z.tuple([z.number(), z.number()]),
});

export const eventSongSchema = z
  .object({
    albumCover: z.string(),
    artist: z.string(),
    name: z.string(),
    previewLink: z.string(),
    link: z.string(),
  })
  .nullish();

export const zYoutubeLinkSchema = z
  .string()
  .refine((link) => !link || isValidYoutubeUrl(link), INVALID_YOUTUBE_URL_ERROR_MESSAGE)
  .transform((link) => (link ? cleanYoutubeVideoUrl(link) : null))
  .nullish();

export const eventFonts = z.enum(CustomEventPageFonts);

/** An organizer's edit of an event: its id and the fields that changed. */
export const UpdateEventSchema = z.object({
  _id: zobjectId,
  name: z.string().trim().optional(),
  venue: venueSchema.optional(),
  location: locationPointSchema.optional(),
  isLocationHiddenUntilEventDate: z.boolean().optional(),
  startUtc: z.string().optional(),
  endUtc: z.string().optional(),
  displayEndTime: z.boolean().optional(),
  timezone: z.string().optional(),
  passwordEnabled: z.boolean().optional(),
  password: z.string().optional(),
  status: z.enum(['live', 'draft', 'deleted']).optional(),
  flyer: z.string().optional(),
  flyerImageId: z.string().optional(),
  setFlyerToCover: z.boolean().optional(),
  smallFlyer: z.string().optional(),
  accentColor: z.string().optional(),
  applyAccentColorToBackground: z.boolean().optional(),
  lightmode: z.boolean().optional(),
  displayOnThirdPartySites: z.boolean().optional(),
  enableEventActivity: z.boolean().optional(),
  guestlistEnabled: z.boolean().optional(),
  attendanceDisplayDisabled: z.boolean().optional(),
  activityFeedDisableInteractivity: z.boolean().optional(),
  activityEnabled: z.boolean().optional(),
  performanceCategory: z.string().optional(),
  eventTitleFont: eventFonts.optional(),
  parentCategory: z.string().optional(),
  subCategory: z.string().optional(),
  youtubeLink: zYoutubeLinkSchema,
  shortDescription: zNullishCleanedString,
  description: zNullishCleanedString,
  descriptionJson: z.unknown().optional(),
  displayGroupName: zNullishCleanedString,
  displayGroupImage: zNullishCleanedString,
  song: eventSongSchema,
  lineup: z.array(eventLineUpSchema).nullish(),
  tickets: z.array(eventTicketSchema).optional(),
  recurrence: RefinedEventRecurrence.nullish(),
  ...trackingPixelsSchema.shape,
  applyTo: MultisessionBulkUpdateOptionZodSchema.optional(),
});
