import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import { trpc } from '@/services/api/trpc';
import { useDebounce } from '@/shell/typing/useDebounce';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';

export const STOCK_API = 'unsplash';

/** What each source is searched for. */
export const API_TO_ASSET_TYPE = { unsplash: 'an image' };

const useSearchImages = (query?: string) =>
  useQuery(
    trpc.utils.searchImages.queryOptions({ selectedApi: STOCK_API, query }, { placeholderData: keepPreviousData }),
  );

/** The stock pictures for what is typed, once the typing pauses. */
export function useStockPictures(control: Control<{ search: string }>) {
  const search = useWatch({ control, name: 'search' });
  const [query, setQuery] = useState<string>();
  useDebounce(500, () => setQuery(search), [search]);

  const found = useSearchImages(query);
  return { query, pictures: found.data?.images, isPending: found.isPending, failure: failureOf(found) };
}
