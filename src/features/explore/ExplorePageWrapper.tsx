import { useOwnParams } from '@/services/navigation/useOwnParams';
import { getParsedParams } from '@/shell/navigation/params/filters/exploreSearchParams';
import { ExplorePageContextProvider } from './filters/ExplorePageContext';
import { ExplorePage } from './page/ExplorePage';

export function ExplorePageWrapper() {
  const parsedSearchParams = getParsedParams(useOwnParams());
  return (
    <ExplorePageContextProvider parsedSearchParams={parsedSearchParams}>
      <ExplorePage />
    </ExplorePageContextProvider>
  );
}
