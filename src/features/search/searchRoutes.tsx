/*
 * Binds each search screen to its route by spreading the search parameters of the URL into its
 * props, so the screens themselves take plain props and know nothing of the address.
 */
import { useSearchPageSearchParams } from '@/shell/navigation/params/discover';
import { SearchAccountsScreen, SearchEventsScreen, SearchOrganizationsScreen } from './screens/expandedScreens';
import { SearchScreen } from './screens/SearchScreen';

export const Search = () => <SearchScreen {...useSearchPageSearchParams()} />;
export const SearchEvents = () => <SearchEventsScreen {...useSearchPageSearchParams()} />;
export const SearchOrganizations = () => <SearchOrganizationsScreen {...useSearchPageSearchParams()} />;
export const SearchAccounts = () => <SearchAccountsScreen {...useSearchPageSearchParams()} />;
