import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { usernameSchema } from '@/domain';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useSaveAndGoBack } from './profile/useSaveAndGoBack';

const schema = z.object({ username: usernameSchema });

export const ChangeAccountUsername = () => (
  <WithOwnAccount>{(account) => <UsernameForm account={account} />}</WithOwnAccount>
);

function UsernameForm({ account }: { account: OwnAccount }) {
  const { control, formState, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { username: account.username ?? '' },
  });
  const { save, isSaving } = useSaveAndGoBack('Error updating username');

  const field = { control, formState, column: true };
  return (
    <FormPage
      title="Change Username"
      buttonText="Save"
      formState={formState}
      isSending={isSaving}
      onSubmit={handleSubmit(save)}
    >
      <LabeledInput
        {...field}
        name="username"
        label="Username"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
      />
    </FormPage>
  );
}
