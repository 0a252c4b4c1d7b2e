import { zodResolver } from '@hookform/resolvers/zod';
import { personNameSchema } from '@/domain/fields';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useProfileValueForm } from './profile/useProfileValueForm';

export const ChangeAccountName = () => <WithOwnAccount>{(account) => <NameForm account={account} />}</WithOwnAccount>;

function NameForm({ account }: { account: OwnAccount }) {
  const { page, field } = useProfileValueForm('Error updating name', {
    resolver: zodResolver(personNameSchema),
    defaultValues: { firstName: account.firstName, lastName: account.lastName },
  });
  return (
    <FormPage {...page} title="Change Name">
      <LabeledInput {...field} name="firstName" label="First Name" />
      <LabeledInput {...field} name="lastName" label="Last Name" />
    </FormPage>
  );
}
