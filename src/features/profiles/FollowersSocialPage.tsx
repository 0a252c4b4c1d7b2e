import { useFocusEffect } from 'expo-router';
import { SocialProfileList } from '@/features/follows/SocialProfileList';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useFollowersPageSearchParams } from '@/shell/navigation/params/people';
import { Page } from '@/shell/page/Page';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { SearchableProfiles } from './social/SearchableProfiles';
import { useListMyFollowers } from './social/socialLists';
import { useContactsSheet } from './social/useContactsSheet';

export function FollowersSocialPage() {
  const { withContactsModalOpen } = useFollowersPageSearchParams();
  const { trackFollowersScreenView } = useTrackRudderStackEvent();
  useFocusEffect(() => void trackFollowersScreenView());
  const { contactsSheet, openContactsModal } = useContactsSheet({
    startsOpen: withContactsModalOpen,
    eventName: 'Mobile- Import Contacts - Followers Page',
  });

  return (
    <Page
      headerTitle="Followers"
      useSafeArea={false}
      rightIcon={
        <TemporarySmallButton variant="white" onPress={openContactsModal}>
          Import
        </TemporarySmallButton>
      }
    >
      <SeparatorLine.Default />
      <AccountFollowersList />
      {contactsSheet}
    </Page>
  );
}

const AccountFollowersList = () => (
  <SearchableProfiles
    list={useListMyFollowers()}
    List={SocialProfileList.Account}
    withSeparator
    placeholder="Search followers"
    errorTitle="Something went wrong fetching your followers."
    noMatch={{ title: 'No accounts found', subtitle: 'There are no accounts following you that match that search.' }}
    empty={{ title: 'No followers.', subtitle: "You don't have any followers yet. Once you do, they'll appear here." }}
  />
);
