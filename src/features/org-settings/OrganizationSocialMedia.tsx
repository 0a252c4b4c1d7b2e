import { zodResolver } from '@hookform/resolvers/zod';
import { useFormState } from 'react-hook-form';
import { groupSocialsSchema } from '@/domain/groups/settings';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { SocialMediaLabeledInput } from '@/ui/controls/labeled-input/SocialMediaLabeledInput';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { Note, SettingsFormPage } from './kit/SettingsFormPage';
import { useSettingsForm } from './kit/useSettingsForm';

export const OrganizationSocialMedia = () => <EditableGroup>{(group) => <SocialsForm group={group} />}</EditableGroup>;

function SocialsForm({ group: { _id, socials } }: { group: Group }) {
  const { form, save } = useSettingsForm({
    groupId: _id,
    resolver: zodResolver(groupSocialsSchema),
    values: { ...socials, linkedIn: socials.linkedIn ?? '' },
  });
  const formState = useFormState({ control: form.control });
  const { isDirty, isValid } = formState;
  const field = { control: form.control, formState };

  return (
    <SettingsFormPage title="Social Media" canSubmit={isDirty && isValid} onSubmit={save}>
      <SocialMediaLabeledInput {...field} name="instagram" platform="instagram" />
      <SocialMediaLabeledInput {...field} name="twitter" platform="twitter" />
      <SocialMediaLabeledInput {...field} name="linkedIn" platform="linkedIn" />
      <LabeledInput
        {...field}
        name="website"
        label="Website"
        placeholder="Website URL"
        column
        autoCapitalize="none"
        autoCorrect={false}
      />
      <Note text="Social media links will be displayed on your event pages and organization profile." />
      <Note text="The links displayed are always your choice, and you can edit this anytime." />
    </SettingsFormPage>
  );
}
