import { z } from 'zod';
import { DateFilterMetadata } from '@/domain/dates/filters';
import { CENTER_COORDINATES_OF_WHERE_OPTIONS } from '@/domain/exploreOptions';

export const DEFAULT_HOME_TAB_WHERE = 'Near Me';
export const DEFAULT_HOME_TAB_WHEN = 'this week';
export const DEFAULT_HOME_TAB_MIN_PRICE = 0;
export const DEFAULT_HOME_TAB_MAX_PRICE = 'infinity';
// biome-ignore lint/plugin: when the app was started, not what a screen shows
export const DEFAULT_HOME_TAB_FROM = new Date();
export const DEFAULT_HOME_TAB_TO = DateFilterMetadata.this_month.to(DEFAULT_HOME_TAB_FROM);
/** Longitude, latitude. */
export const DEFAULT_HOME_TAB_COORDINATES: [number, number] = [...CENTER_COORDINATES_OF_WHERE_OPTIONS['New York City']];

const whereSchema = z.string().default(DEFAULT_HOME_TAB_WHERE);
export const HOME_TAB_WHEN_OPTIONS = ['today', 'this week', 'this weekend', 'this month'] as const;
export const homeTabWhenOptionsSchema = z.enum(HOME_TAB_WHEN_OPTIONS);
export const isHomeTabWhenOption = (text: string): text is (typeof HOME_TAB_WHEN_OPTIONS)[number] =>
  homeTabWhenOptionsSchema.safeParse(text).success;
const whenSchema = homeTabWhenOptionsSchema.default(DEFAULT_HOME_TAB_WHEN);

const PRICES = [0, 20, 50, 100, 200, 'infinity'] as const;
type Price = (typeof PRICES)[number];
const priceOr = (fallback: Price) =>
  z
    .unknown()
    .optional()
    .transform((value) => PRICES.find((price) => price === value || price === Number(value)) ?? fallback);

const parsedSchema = z.object({
  where: whereSchema,
  when: whenSchema,
  from: z.string().pipe(z.coerce.date()),
  to: z.string().pipe(z.coerce.date()),
  min: priceOr(DEFAULT_HOME_TAB_MIN_PRICE),
  max: priceOr(DEFAULT_HOME_TAB_MAX_PRICE),
  coordinates: z.tuple([z.coerce.number(), z.coerce.number()]).optional(),
});
export type HomeTabParams = z.output<typeof parsedSchema>;

/** The filters that an address holds. If one of them is bad, all take their defaults. */
export function getParsedHomeTabParams(raw: object): HomeTabParams {
  const result = parsedSchema.safeParse(raw);
  if (result.success) return result.data;
  return {
    where: DEFAULT_HOME_TAB_WHERE,
    when: DEFAULT_HOME_TAB_WHEN,
    from: DEFAULT_HOME_TAB_FROM,
    to: DEFAULT_HOME_TAB_TO,
    min: DEFAULT_HOME_TAB_MIN_PRICE,
    max: DEFAULT_HOME_TAB_MAX_PRICE,
  };
}

const optionalText = z.union([z.date().transform((date) => date.toISOString()), z.coerce.string()]).optional();

const stringifiedSchema = z.object({
  where: whereSchema,
  when: whenSchema,
  from: optionalText,
  to: optionalText,
  min: optionalText,
  max: optionalText,
  coordinates: z.tuple([z.coerce.string(), z.coerce.string()]).optional(),
});

/** Writes filters for an address. The result says whether they could be written. */
export const getStringifiedHomeTabParams = (params: object) => stringifiedSchema.safeParse(params);
