import { useLocalSearchParams } from 'expo-router';
import { getParsedParams } from '@/shell/navigation/params/discover/exploreSearchParams';
import { ExplorePageContextProvider } from './filters/ExplorePageContext';
import { ExplorePage } from './page/ExplorePage';

export function ExplorePageWrapper() {
  const parsedSearchParams = getParsedParams(useLocalSearchParams());
  return (
    <ExplorePageContextProvider parsedSearchParams={parsedSearchParams}>
      <ExplorePage />
    </ExplorePageContextProvider>
  );
}
