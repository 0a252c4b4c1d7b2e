import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useProfileValueForm } from './profile/useProfileValueForm';

const name = z.string().min(1, 'Please enter a name.');
const schema = z.object({ firstName: name, lastName: name });

export const ChangeAccountName = () => <WithOwnAccount>{(account) => <NameForm account={account} />}</WithOwnAccount>;

function NameForm({ account }: { account: OwnAccount }) {
  const { page, field } = useProfileValueForm('Error updating name', {
    resolver: zodResolver(schema),
    defaultValues: { firstName: account.firstName, lastName: account.lastName },
  });
  return (
    <FormPage {...page} title="Change Name">
      <LabeledInput {...field} name="firstName" label="First Name" />
      <LabeledInput {...field} name="lastName" label="Last Name" />
    </FormPage>
  );
}
