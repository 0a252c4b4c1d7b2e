import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SocialProfileList } from '@/features/follows/SocialProfileList';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { SearchableProfiles } from './SearchableProfiles';
import { useOpenSuggestedGroups } from './SuggestedGroupsProvider';
import { useListGroupsFollowing, useListMyFollowing } from './socialLists';

export function AccountFollowingList() {
  const list = useListMyFollowing();
  return (
    <PagePaddedTabContent>
      <SearchableProfiles
        list={list}
        List={SocialProfileList.Account}
        placeholder="Search following"
        errorTitle="Something went wrong fetching your followed accounts."
        noMatch={{
          title: 'No accounts found.',
          subtitle: 'There are no accounts you are following that match that search.',
        }}
        empty={{
          title: 'You are not following anyone.',
          subtitle: "You can find friends by pressing 'import contacts' above",
        }}
      />
    </PagePaddedTabContent>
  );
}

export function OrgsFollowingList() {
  const list = useListGroupsFollowing();
  const openSuggestedOrganizersModal = useOpenSuggestedGroups();
  const { height: tabBarHeight } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  return (
    <PagePaddedTabContent>
      <SearchableProfiles
        list={list}
        List={SocialProfileList.Group}
        placeholder="Search following"
        errorTitle="Something went wrong fetching your followed organizations."
        noMatch={{
          title: 'No organizations found.',
          subtitle: 'There are no organizations you are following that match that search.',
        }}
        empty={{
          title: 'You are not following any organizations.',
          subtitle: "You can find organizations to follow by pressing 'Suggested Organizers' below",
        }}
        ListFooterComponent={<View style={styles.roomForChip} />}
      />
      <View style={[styles.floating, { bottom: tabBarHeight + Spacing.L }]}>
        <LegacyChip
          active
          title="Suggested Organizers"
          onPress={openSuggestedOrganizersModal}
          wrapperStyles={styles.chip}
        />
      </View>
    </PagePaddedTabContent>
  );
}

/** Fills a page, but for what its transparent header covers. */
function PagePaddedTabContent({ children }: PropsWithChildren) {
  const { headerPaddingTop } = usePageWrapperContext();
  return <View style={{ flex: 1, paddingTop: headerPaddingTop }}>{children}</View>;
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', alignSelf: 'center' },
  chip: { backgroundColor: GlobalColors.item },
  roomForChip: { height: 44 },
});
