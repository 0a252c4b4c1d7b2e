import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { Keyboard, StyleSheet } from 'react-native';
import { z } from 'zod';
import { settings } from '@/platform/device/settings';
import { useSession } from '@/services/session/SessionContext';
import { Page } from '@/shell/page/Page';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { Spacing } from '@/ui/foundation/tokens/measures';

const schema = z.object({ apiUrl: z.url() });

/** Points the running app at another server. A production build pays no heed. */
export function ChangeApiUrl() {
  const { devApiUrl, setDevApiUrl } = useSession();
  const { control, formState, handleSubmit, reset } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { apiUrl: devApiUrl ?? settings.apiUrl },
    mode: 'onChange',
  });
  const { isDirty, errors } = formState;

  const apply = handleSubmit(({ apiUrl }) => {
    Keyboard.dismiss();
    setDevApiUrl(apiUrl);
    // Else the address from before could not be chosen again.
    reset({ apiUrl });
  });

  return (
    <Page
      headerTitle="Change API URL"
      rightIcon={<FormHeaderButton disabled={!isDirty || !!errors.apiUrl} onDonePress={apply} />}
    >
      <PageScrollView contentContainerStyle={styles.content}>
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
      </PageScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: Spacing.XL, paddingHorizontal: Spacing.L } });
