import { zodResolver } from '@hookform/resolvers/zod';
import { useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { groupIdentitySchema } from '@/domain/groups/settings';
import { getWebOrigins } from '@/domain/origins';
import { getGroupProfileUrl } from '@/shell/navigation/profileUrls';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { Note } from './kit/Note';
import { SettingsFormPage } from './kit/SettingsFormPage';
import { useSettingsForm } from './kit/useSettingsForm';
import { UrlStatusSymbol } from './name/UrlStatusSymbol';
import { useUrlStatus } from './name/useUrlStatus';

const LABEL_WIDTH = normalize(88);

/** The organization's name, and the address of its profile. */
export const OrgName = () => <EditableGroup>{(group) => <NameForm group={group} />}</EditableGroup>;

function NameForm({ group }: { group: Group }) {
  const { form, save } = useSettingsForm({
    groupId: group._id,
    resolver: zodResolver(groupIdentitySchema),
    values: { name: group.name, url: group.url },
  });
  const { control } = form;
  const formState = useFormState({ control });
  const [name, url] = useWatch({ control, name: ['name', 'url'] });
  // React Hook Form calls a form invalid until it has checked it, so the schema is asked here.
  const isValid = groupIdentitySchema.safeParse({ name, url }).success;
  const isUnique = useUrlStatus({ groupId: group._id, url, isValid });

  const address = getWebOrigins().production + getGroupProfileUrl({ url });
  const verdict = isUnique === false ? 'That URL is taken' : address;
  const field = { control, formState, width: LABEL_WIDTH, labelVariants: 'small' } as const;

  return (
    <SettingsFormPage title="Settings" canSubmit={formState.isDirty && isValid && !!isUnique} onSubmit={save}>
      <LabeledInput {...field} name="name" label="Name" placeholder="Midnight Social Club" autoCapitalize="words" />
      <View style={styles.url}>
        <View style={styles.field}>
          <LabeledInput
            {...field}
            name="url"
            label="Profile URL"
            placeholder="midnight-social-club"
            subLabel={isValid ? verdict : 'Please enter a valid URL'}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="ascii-capable"
          />
        </View>
        <UrlStatusSymbol isGroupUrlUnique={isUnique} />
      </View>
      <Note text="Your organization name can be changed once every 14 days. You can revert back to your previous name at any time." />
      <Note text="Changing your Profile URL will break your existing profile link." />
    </SettingsFormPage>
  );
}

const styles = StyleSheet.create({
  url: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.XS },
  field: { flex: 1 },
});
