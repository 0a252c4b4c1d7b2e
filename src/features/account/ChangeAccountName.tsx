import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useSaveAndGoBack } from './profile/useSaveAndGoBack';

const name = z.string().min(1, 'Please enter a name.');
const schema = z.object({ firstName: name, lastName: name });

export const ChangeAccountName = () => <WithOwnAccount>{(account) => <NameForm account={account} />}</WithOwnAccount>;

function NameForm({ account }: { account: OwnAccount }) {
  const { control, formState, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { firstName: account.firstName, lastName: account.lastName },
  });
  const { save, isSaving } = useSaveAndGoBack('Error updating name');

  const field = { control, formState, column: true };
  return (
    <FormPage
      title="Change Name"
      buttonText="Save"
      formState={formState}
      isSending={isSaving}
      onSubmit={handleSubmit(save)}
    >
      <LabeledInput {...field} name="firstName" label="First Name" />
      <LabeledInput {...field} name="lastName" label="Last Name" />
    </FormPage>
  );
}
