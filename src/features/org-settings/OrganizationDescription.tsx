import { useFormState } from 'react-hook-form';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { SettingsFormPage } from './kit/SettingsFormPage';
import { useSettingsForm } from './kit/useSettingsForm';

export const OrganizationDescription = () => (
  <EditableGroup>{(group) => <DescriptionForm group={group} />}</EditableGroup>
);

function DescriptionForm({ group }: { group: Group }) {
  const { form, save } = useSettingsForm({ groupId: group._id, values: { bio: group.bio } });
  const formState = useFormState({ control: form.control });

  return (
    <SettingsFormPage title="Edit Description" canSubmit={formState.isDirty} onSubmit={save}>
      <LabeledInput
        control={form.control}
        formState={formState}
        name="bio"
        label="Description"
        placeholder="Enter a description"
        column
        multiline
        numberOfLines={8}
        textAlignVertical="top"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="ascii-capable"
      />
    </SettingsFormPage>
  );
}
