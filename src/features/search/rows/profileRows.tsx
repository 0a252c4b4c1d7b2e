/*
 * Shows organizations and accounts as result rows that open their profiles. Both build their
 * analytics parameters while rendering and give them to useOpenResult together with a closure that
 * navigates by url.
 */
import { pluralize } from '@/domain/text';
import type { AccountSearchResult } from '@/services/api/data/useSearchForAccounts';
import { useNavigateToAccountProfile, useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import type { OrganizationSearchResult } from '../parts/searchProcedures';
import { ResultRow } from './ResultRow';
import { useOpenResult } from './useOpenResult';

/**
 * Always yields a text, so a profile with no events shows its 0 rather than losing that part.
 */
const eventCount = (count: number) => ({ text: `${count} ${pluralize('Event', count)}` });

type OrganizationProps = { organization: OrganizationSearchResult; searchQuery: string };

/**
 * The name leads and the url follows as a handle with an @ in front.
 */
export function OrganizationSearchResultElement({ organization, searchQuery }: OrganizationProps) {
  const { avi, name, url, isVerified, numberOfEvents } = organization;
  const navigateToGroupProfile = useNavigateToGroupProfile();
  const openResult = useOpenResult();
  const told = { listType: 'organization', searchQuery, organizationName: name, isVerified, numberOfEvents };
  return (
    <ResultRow
      imageProps={{ image: avi, isVerified }}
      textProps={{ title: name, subtitles: [{ text: `@${url}` }, eventCount(numberOfEvents)] }}
      onPress={() => openResult(() => navigateToGroupProfile({ url }), told)}
    />
  );
}

export function AccountSearchResultElement({
  account,
  searchQuery,
}: {
  account: AccountSearchResult;
  searchQuery: string;
}) {
  // An account may lack a url; the default keeps the title a string. Here the url leads and the
  // name follows, the other way round from organizations.
  const { avi, name, url = '', isVerified, numberOfEvents } = account;
  const navigateToAccountProfile = useNavigateToAccountProfile();
  const openResult = useOpenResult();
  const told = { listType: 'account', searchQuery, accountName: name, isVerified, numberOfEvents };
  return (
    <ResultRow
      imageProps={{ image: avi, isVerified }}
      textProps={{ title: url, subtitles: [{ text: name }, eventCount(numberOfEvents)] }}
      onPress={() => openResult(() => navigateToAccountProfile({ url }), told)}
    />
  );
}
