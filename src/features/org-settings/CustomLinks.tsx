import { StyleSheet, View } from 'react-native';
import type { GroupLink } from '@/domain/groups/customLinks';
import { useNavigateToUpdateCustomLink } from '@/shell/navigation/go/organizer';
import { Page } from '@/shell/page/Page';
import { copyWithToast } from '@/shell/sharing/share';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { Note } from './kit/SettingsFormPage';
import { CustomLink } from './links/CustomLink';
import { useUpdateGroupCustomLinks } from './links/useUpdateGroupCustomLinks';

/** The links at the top of the organization's profile. */
export const CustomLinks = () => (
  <EditableGroup>{(group, refetch) => <LinkList group={group} refresh={refetch} />}</EditableGroup>
);

/** Rows are known by what they hold: by its place, a row would inherit the armed "Delete" of the one that went. */
function withKeys(links: GroupLink[]) {
  const texts = links.map(({ title, url }) => `${url} ${title}`);
  return links.map((link, index) => {
    const twins = texts.flatMap((text, place) => (text === texts[index] ? place : []));
    return { link, key: `${twins.indexOf(index)}/${twins.length} ${texts[index]}` };
  });
}

function LinkList({ group, refresh }: { group: Group; refresh: () => Promise<unknown> }) {
  const { showToast } = useToast();
  const { mutate } = useUpdateGroupCustomLinks();
  const navigateToUpdateCustomLink = useNavigateToUpdateCustomLink();

  return (
    <Page headerTitle="Custom Links">
      <PageList
        data={withKeys(group.links)}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { link, key }, index }) => (
          <CustomLink
            key={key}
            link={link}
            onPressCopy={(url) => copyWithToast(url, showToast)}
            onPressEdit={() => navigateToUpdateCustomLink(index)}
            onPressDelete={() => mutate({ groupId: group._id, update: { action: 'delete', index, was: link } })}
          />
        )}
        gap={Spacing.L}
        refresh={refresh}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Header role="heading" variants={['h3']} style={styles.heading}>
            Custom Links
          </Header>
        }
        ListFooterComponent={
          <View style={styles.footer}>
            <LegacyButton variant="white" onPress={() => navigateToUpdateCustomLink()}>
              + Add Link
            </LegacyButton>
            <Note text="Custom links will be displayed at the top of your organization profile." />
            <Note text="The links displayed are always your choice and you can update them at any time" />
          </View>
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.L },
  heading: { marginVertical: Spacing.L },
  footer: { gap: Spacing.L, marginTop: Spacing.XL },
});
