import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { socialMediaSchemae } from '@/domain/accounts/socialMedia';
import { orEmpty } from '@/domain/cleanedValues';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { useUpdateOwnAccount } from '@/services/api/data/useUpdateOwnAccount';
import { dirtyValues } from '@/shell/typing/dirtyValues';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

export const EditProfileFormSchema = z.object({
  instagram: socialMediaSchemae.instagram,
  twitter: socialMediaSchemae.twitter,
  linkedIn: orEmpty(socialMediaSchemae.linkedIn),
  avi: orEmpty(z.url()),
});

export function useEditProfileForm({ profile: { instagram = '', twitter = '', linkedIn = '' } }: OwnAccount) {
  const { showToast, showFailure } = useToast();
  const { control, formState, handleSubmit, getValues, reset, setValue } = useForm({
    resolver: zodResolver(EditProfileFormSchema),
    defaultValues: { instagram, twitter, linkedIn, avi: '' },
    mode: 'onChange',
  });
  const { dirtyFields } = formState;
  const { mutate } = useUpdateOwnAccount({
    onError(error) {
      haptic('error');
      showFailure(error, 'Error updating account');
    },
  });

  const save = handleSubmit(
    (sent) => {
      const typed = getValues();
      const onSuccess = () => {
        // What was typed or uploaded while the save ran is still to be saved.
        const present = getValues();
        reset(sent);
        for (const name of EditProfileFormSchema.keyof().options) {
          if (present[name] !== typed[name]) setValue(name, present[name], { shouldDirty: true, shouldValidate: true });
        }
        Keyboard.dismiss();
      };
      mutate(dirtyValues(sent, dirtyFields), { onSuccess });
    },
    () => showToast({ type: 'error', title: 'Error updating profile' }),
  );

  return { control, formState, save, setAvi: (avi: string) => setValue('avi', avi, { shouldDirty: true }) };
}
