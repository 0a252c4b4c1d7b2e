import { Eye } from 'lucide-react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import { Page } from '@/shell/page/Page';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { GroupProfileSettingsHeader } from './overview/GroupProfileSettingsHeader';
import { GroupProfileSettingsPagelinks } from './overview/GroupProfileSettingsPagelinks';

/** Where an organizer edits the public profile. */
export const OrganizationSettings = () => <EditableGroup>{(group) => <Settings group={group} />}</EditableGroup>;

function Settings({ group }: { group: Group }) {
  const navigateToGroupProfile = useNavigateToGroupProfile();
  const viewProfile = () => navigateToGroupProfile(group.url ? { url: group.url } : { id: group._id });

  return (
    <Page
      headerTransparent
      useSafeArea={false}
      rightIcon={
        <Pressable role="button" aria-label="View profile" {...onTouchDown(viewProfile)} style={styles.eye}>
          <Eye size={20} color={Colors.white} />
        </Pressable>
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <GroupProfileSettingsHeader group={group} />
        <GroupProfileSettingsPagelinks group={group} />
        <TabBarSpacingView />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  eye: { padding: 12 },
  content: { gap: Spacing.XL },
});
