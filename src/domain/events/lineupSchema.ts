import { z } from 'zod';
import { prependHttpsProtocolIfMissing, webAddressSchema } from '../links/webAddresses';
import { EVENT_LINEUP_DESCRIPTION_MAXLENGTH } from './eventConstants';

const pictureLink = z
  .string()
  .transform((text) => prependHttpsProtocolIfMissing(text))
  .pipe(z.url('Not a valid web address'));

export const SpotifyIntegrationActTypeEnum = z.enum(['HEADLINER', 'SUPPORT']);

/** A performer or another feature of an event. */
export const eventLineUpSchema = z.object({
  name: z.string(),
  link: webAddressSchema('Not a valid web address'),
  avi: pictureLink,
  description: z.string().max(EVENT_LINEUP_DESCRIPTION_MAXLENGTH).optional(),
  time: z.object({ start: z.string().optional(), end: z.string().optional() }).optional(),
  artistInformation: z
    .object({
      provider: z.literal('spotify'),
      spotifyArtistId: z.string(),
      actType: SpotifyIntegrationActTypeEnum,
      popularity: z.number(),
    })
    .optional(),
});
export type EventLineUp = z.output<typeof eventLineUpSchema>;
