import { z } from 'zod';
import { CountryCodeArray, CurrencyCodeArray } from '../countries';
import { zobjectId } from '../ids';

export const OrgTypeCodeArray = ['venue', 'hospitalityGroup', 'festival', 'greek', 'other', 'personal'] as const;
type OrgTypeCode = (typeof OrgTypeCodeArray)[number];

/** People choose from the types in this order. */
export const orgTypeList: { name: string; code: OrgTypeCode }[] = [
  { name: 'Venue', code: 'venue' },
  { name: 'Hospitality Group', code: 'hospitalityGroup' },
  { name: 'Festival', code: 'festival' },
  { name: 'Fraternity/Sorority', code: 'greek' },
  { name: 'Personal', code: 'personal' },
  { name: 'Other', code: 'other' },
];

export const createNewGroupSchema = z.object({
  groupName: z.string().optional(),
  logoBlob: z.string().optional(),
  aviImageId: zobjectId.optional(),
  country: z.enum(CountryCodeArray).optional(),
  currency: z.enum(CurrencyCodeArray).optional(),
  referredBy: z.string().optional(),
  organizationType: z.enum(OrgTypeCodeArray).optional(),
  pendingEventId: z.string().optional(),
  useCreateEventEventThreeSchema: z.boolean().optional(),
});

export const isAllowedTapToPayCountry = (country?: string | null): boolean => country === 'US' || country === 'CA';
