import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { bioSchema } from '@/domain';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useSaveAndGoBack } from './profile/useSaveAndGoBack';

const schema = z.object({ bio: bioSchema });

export const ChangeAccountBio = () => <WithOwnAccount>{(account) => <BioForm account={account} />}</WithOwnAccount>;

function BioForm({ account }: { account: OwnAccount }) {
  const { control, formState, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { bio: account.profile.bio },
    mode: 'onChange',
  });
  const { save, isSaving } = useSaveAndGoBack('Error updating bio');

  const field = { control, formState, column: true };
  return (
    <FormPage
      title="Change Bio"
      buttonText="Save"
      formState={formState}
      isSending={isSaving}
      onSubmit={handleSubmit(save)}
    >
      <LabeledInput
        {...field}
        name="bio"
        label="Bio"
        placeholder="Add a bio"
        multiline
        numberOfLines={6}
        textAlignVertical="top"
        autoCapitalize="none"
      />
    </FormPage>
  );
}
