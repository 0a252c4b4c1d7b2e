import { z } from 'zod';
import { EVENT_LINEUP_DESCRIPTION_MAXLENGTH } from '@/domain/events/eventConstants';
import type { EventLineUp } from '@/domain/events/lineupSchema';
import { webAddressSchema } from '@/domain/links/webAddresses';

export const lineupFormSchema = z.object({
  avi: z.url('Please add a photo.'),
  name: z.string().trim().min(1, 'Please enter a name.'),
  link: webAddressSchema('Please enter a valid link.'),
  description: z.string().max(EVENT_LINEUP_DESCRIPTION_MAXLENGTH),
  // A set may run past midnight, so its end may come before its start.
  time: z.object({ start: z.string().optional(), end: z.string().optional() }),
});

export type LineupFormValues = z.input<typeof lineupFormSchema>;

/** Entries that other clients wrote may hold null for what they lack. */
export const toLineupFormValues = (entry?: EventLineUp): LineupFormValues => ({
  avi: entry?.avi ?? '',
  name: entry?.name ?? '',
  link: entry?.link ?? '',
  description: entry?.description ?? '',
  time: { start: entry?.time?.start ?? undefined, end: entry?.time?.end ?? undefined },
});
