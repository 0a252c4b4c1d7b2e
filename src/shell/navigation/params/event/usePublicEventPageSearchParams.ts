import { useIsFocused } from 'expo-router';
import { z } from 'zod';
import { zobjectId } from '@/domain/ids';
import { useOwnPath } from '../../useOwnPath';
import { type Reading, useReportedParams } from '../reportedParams';
import type { RawParams } from '../routeParams';
import { parsePreRenderedEventDetails } from './preRenderedEventDetails';

export const openWithParamsSchema = z.enum(['guestlist']);

const schema = z.object({
  url: z.string(),
  /** The code of an affiliate link. */
  a: z.string().optional(),
  /** The code of a tracking link. */
  t: z.string().optional(),
  cartId: z.string().optional(),
  flyerAspectRatio: z.string().optional().transform(toRatio),
  openWith: openWithParamsSchema.optional(),
  waitlistEntryId: zobjectId.optional(),
  preRenderedEventDetails: z.string().optional().transform(parsePreRenderedEventDetails),
});

function toRatio(text?: string) {
  const ratio = Number(text);
  return ratio > 0 && Number.isFinite(ratio) ? ratio : 1;
}

function read(raw: RawParams): Reading<z.output<typeof schema>> {
  const firstValues = Object.fromEntries(
    Object.entries(raw).map(([name, value]) => [name, Array.isArray(value) ? value[0] : value]),
  );
  const result = schema.safeParse(firstValues);
  if (result.success) return { params: result.data, faults: [] };
  return {
    params: { url: '', flyerAspectRatio: 1, preRenderedEventDetails: undefined },
    faults: [['eventPageParams', firstValues]],
  };
}

/** The parameters of the event page, for the page and everything on it. */
export function usePublicEventPageSearchParams() {
  const params = useReportedParams('usePublicEventPageSearchParams', read);
  const path = useOwnPath();
  const isFocused = useIsFocused();
  return {
    ...params,
    isUsingShortLink: path.startsWith('/f/'),
    /** False while another screen lies on top, and on the screens below this address, such as the feed. */
    isOnEventPage: isFocused && /^\/[ef]\/[^/]+$/.test(path),
  };
}
