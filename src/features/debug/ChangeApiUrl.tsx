import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { settings } from '@/platform/device/settings';
import { useSession } from '@/services/session/SessionContext';
import { FormPage } from '@/shell/page/FormPage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';

const schema = z.object({ apiUrl: z.url() });

/** Points the running app at another server. A production build pays no heed. */
export function ChangeApiUrl() {
  const { devApiUrl, setDevApiUrl } = useSession();
  const { control, formState, handleSubmit, reset } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { apiUrl: devApiUrl ?? settings.apiUrl },
    mode: 'onChange',
  });

  const apply = handleSubmit(({ apiUrl }) => {
    Keyboard.dismiss();
    setDevApiUrl(apiUrl);
    // The form starts anew from this address: otherwise the earlier one would count as unchanged.
    reset({ apiUrl });
  });

  return (
    <FormPage title="Change API URL" formState={formState} onSubmit={apply}>
      <LabeledInput
        control={control}
        formState={formState}
        name="apiUrl"
        label={`API URL (Ex> ${settings.productionOrigin})`}
        labelVariants="medium"
        placeholder="BASE_URL"
        column
        autoCapitalize="none"
        autoCorrect={false}
      />
    </FormPage>
  );
}
