import { z } from 'zod';
import { assetUrl } from '@/domain/origins';
import { useOwnPath } from '../../useOwnPath';
import { type RawParams, readStrictly, useRouteParams } from '../routeParams';

/** What a discover page without a picture of its own shows. */
export const discoverPageSearchParamsFallback = {
  imageUrl: assetUrl('/home-tab/categories/tall-v2/trending.webp'),
  blurHash: 'eI7-mhDgO_wHavI7x|Vqbbj^elXBngW?oLkZaIkDa$jXWYj;bJjXbI',
  categoryIndex: '01',
};

const textOr = (fallback: string) =>
  z
    .string()
    .optional()
    .transform((text) => text || fallback);

const schema = z.object({
  slug: z.string(),
  title: z.string().optional(),
  imageUrl: textOr(discoverPageSearchParamsFallback.imageUrl),
  blurHash: textOr(discoverPageSearchParamsFallback.blurHash),
  categoryIndex: z.string().optional(),
  gradientColor: z.string().optional(),
  trackingContext: z.enum(['carousels', 'discover-more', 'deeplink']).optional(),
});

const readPage = readStrictly(schema, 'Invalid expanded home tab search params');

// Pages such as discover/trending are named by their address alone.
const read = (raw: RawParams, path: string) => readPage({ slug: path.split('/').pop(), ...raw });

export const useDiscoverPageSearchParams = () => useRouteParams(read, useOwnPath());
