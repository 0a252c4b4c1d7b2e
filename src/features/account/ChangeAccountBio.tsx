import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { bioSchema } from '@/domain/fields';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { useProfileValueForm } from './profile/useProfileValueForm';

const schema = z.object({ bio: bioSchema });

export const ChangeAccountBio = () => <WithOwnAccount>{(account) => <BioForm account={account} />}</WithOwnAccount>;

function BioForm({ account }: { account: OwnAccount }) {
  const { page, field } = useProfileValueForm('Error updating bio', {
    resolver: zodResolver(schema),
    defaultValues: { bio: account.profile.bio },
    mode: 'onChange',
  });
  return (
    <FormPage {...page} title="Change Bio">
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
