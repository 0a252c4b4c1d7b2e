import { useSafeRouter } from '@/services/navigation/useSafeRouter';

interface Search {
  searchQuery?: string;
  entityType?: 'events' | 'organizations' | 'accounts';
}

export function useNavigateToSearch() {
  const { push } = useSafeRouter();
  return ({ searchQuery, entityType }: Search = {}) =>
    push({
      pathname: entityType ? `/search/${entityType}` : '/search',
      params: searchQuery === undefined ? {} : { q: searchQuery },
    });
}
