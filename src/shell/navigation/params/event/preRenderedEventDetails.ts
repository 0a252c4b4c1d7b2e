import { z } from 'zod';
import { DEFAULT_ACCENT_COLOR } from '@/domain/events/eventDefaults';
import { DEFAULT_EVENT_PAGE_TITLE_FONT } from '@/domain/events/titleFonts';
import { DEFAULT_GROUP_AVI } from '@/domain/media/defaultPictures';

const textOr = (fallback: string) =>
  z
    .string()
    .nullish()
    .transform((text) => text ?? fallback);

const instant = z.string().transform((text) => new Date(text).toISOString());

const schema = z.object({
  name: z.string(),
  flyer: z.string(),
  venueName: z.string().default('No Venue Name'),
  timezone: z.string(),
  startUtc: instant,
  endUtc: instant,
  displayEndTime: z.boolean().default(true),
  groupImage: textOr(DEFAULT_GROUP_AVI),
  groupName: z.string(),
  flyerBlurHash: textOr(''),
  accentColor: textOr(DEFAULT_ACCENT_COLOR),
  eventTitleFont: textOr(DEFAULT_EVENT_PAGE_TITLE_FONT),
  lightMode: z
    .boolean()
    .nullish()
    .transform((lightMode) => lightMode ?? false),
  isVerified: z.boolean().default(false),
  shortDescription: textOr(''),
  // Cards may know no more of a series than its name and its address.
  multiSessionEvent: z
    .object({
      url: z.string(),
      id: z.string().default(''),
      name: z.string(),
      total: z.number().default(0),
      index: z.number().default(0),
      status: z.enum(['live', 'draft', 'ended', 'incomplete', 'deleted']).default('live'),
    })
    .optional(),
});

/** What a card knows of its event. It travels in the link, so that the event page can draw at once. */
export type PreRenderedEventDetails = z.output<typeof schema>;
/** The details as a card writes them: what has a default may be missing. */
export type PreRenderedEventDetailsInput = z.input<typeof schema>;

/** A bad preview is no preview: the page then waits for the server. */
export function parsePreRenderedEventDetails(text?: string): PreRenderedEventDetails | undefined {
  if (!text) return undefined;
  try {
    return schema.parse(JSON.parse(text));
  } catch (error) {
    console.log('Invalid preRenderedEventDetails', error);
    return undefined;
  }
}
