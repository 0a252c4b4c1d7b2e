import { filterBySearch } from './filterBySearch';
import { type ContactsDataState, useContactsData } from './useContactsData';

export function useGetContactsList(search: string): ContactsDataState {
  const state = useContactsData();
  if (!state.isSuccess) return state;
  return {
    ...state,
    accounts: filterBySearch(state.accounts, search),
    contacts: filterBySearch(state.contacts, search),
  };
}
