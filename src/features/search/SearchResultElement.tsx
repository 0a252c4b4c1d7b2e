import { EventSearchResultElement } from './rows/EventSearchResultElement';
import { PlaylistSearchResultElement } from './rows/PlaylistSearchResultElement';
import { AccountSearchResultElement, OrganizationSearchResultElement } from './rows/profileRows';
import { LoadingSearchResultElement, ResultRow } from './rows/ResultRow';

/** The bare row, and one for each kind of record. */
export const SearchResultElement = Object.assign(ResultRow, {
  Event: EventSearchResultElement,
  Organization: OrganizationSearchResultElement,
  Account: AccountSearchResultElement,
  Playlist: PlaylistSearchResultElement,
  Skeleton: LoadingSearchResultElement,
});
