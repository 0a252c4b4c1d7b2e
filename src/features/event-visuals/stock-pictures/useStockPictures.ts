import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import { trpc } from '@/services/api/trpc';
import { useDebounce } from '@/shell/text/useDebounce';

/** The stock pictures for what is typed, once the typing pauses. */
export function useStockPictures(control: Control<{ search: string }>) {
  const search = useWatch({ control, name: 'search' });
  const [query, setQuery] = useState<string>();
  useDebounce(500, () => setQuery(search), [search]);

  const { data, isPending } = useQuery(
    trpc.utils.searchImages.queryOptions({ selectedApi: 'unsplash', query }, { placeholderData: keepPreviousData }),
  );
  return { pictures: data?.images, isPending };
}
