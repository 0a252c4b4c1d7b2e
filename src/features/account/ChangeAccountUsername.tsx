import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { usernameSchema } from '@/domain/fields';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useProfileValueForm } from './profile/useProfileValueForm';

const schema = z.object({ username: usernameSchema });

export const ChangeAccountUsername = () => (
  <WithOwnAccount>{(account) => <UsernameForm account={account} />}</WithOwnAccount>
);

function UsernameForm({ account }: { account: OwnAccount }) {
  const { page, field } = useProfileValueForm('Error updating username', {
    resolver: zodResolver(schema),
    defaultValues: { username: account.username ?? '' },
  });
  return (
    <FormPage {...page} title="Change Username">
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
