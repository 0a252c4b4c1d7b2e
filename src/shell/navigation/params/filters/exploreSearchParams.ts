import { z } from 'zod';
import { neighborhoodSchema, sortOptionsSchema, whereOptionsSchema } from '@/domain/exploreOptions';

const choices = { sort: sortOptionsSchema, where: whereOptionsSchema };
const date = z.string().pipe(z.coerce.date());
const number = z.string().pipe(z.coerce.number());

const inLink = z
  .object({
    ...choices,
    neighborhoods: z
      .string()
      .transform((text): unknown => text.split(','))
      .pipe(neighborhoodSchema),
    from: date,
    to: date,
    min: number,
    max: number,
  })
  .partial();

export type ParsedExploreParams = z.output<typeof inLink>;

/** Empty if any value is bad: the link then opens without filters, and without an error. */
export const getParsedParams = (params: object): ParsedExploreParams => inLink.safeParse(params).data ?? {};

const day = z.union([z.date().transform((value) => value.toISOString()), z.string()]);
const text = z.coerce.string();

const forLink = z
  .object({
    ...choices,
    neighborhoods: neighborhoodSchema.transform((keys) => keys.join(',')),
    from: day,
    to: day,
    min: text,
    max: text,
    when: text,
  })
  .partial();

/** Writes what `getParsedParams` reads. */
export const getStringifiedParams = (params: z.input<typeof forLink>) => forLink.safeParse(params);
