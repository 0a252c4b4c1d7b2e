import { randomUUID } from 'expo-crypto';
import { useNavigation } from 'expo-router';
import { type PropsWithChildren, useState } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { countryList, getCurrencyFromCountry } from '@/domain/countries';
import { useCreateGroup } from '@/services/api/data/useCreateGroup';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { Page } from '@/shell/page/Page';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { PageKeyboardAwareScrollView } from '@/ui/controls/page-lists/PageKeyboardAwareScrollView';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useCreateOrganizationContext } from './create/CreateOrganizationContext';
import { LogoPicker } from './create/LogoPicker';

const nameRules = {
  required: 'Group name is required',
  minLength: { value: 3, message: 'Group name must be at least 3 characters' },
};

export function CreateOrganization() {
  const { form, name, country, avi, onChangeImage } = useCreateOrganizationContext();
  const formState = useFormState({ control: form.control });
  const router = useSafeRouter();
  const navigation = useNavigation();
  const { showToast, showFailure } = useToast();
  const { run, isRunning } = useOneAtATime();
  const [requestId, setRequestId] = useState(randomUUID);
  const { uploadImage, isUploading } = useUploadImage({ imageType: 'group-avi', onSuccess: onChangeImage });

  const { mutateAsync: createGroup } = useCreateGroup({
    onSuccess({ groupId }) {
      showToast({ type: 'success', title: 'Successfully created organization!' });
      if (navigation.isFocused()) router.push({ pathname: '/groups/[groupId]', params: { groupId } });
      form.reset();
      setRequestId(randomUUID());
    },
  });

  const create = form.handleSubmit(
    () =>
      createGroup({
        groupName: name,
        country,
        currency: getCurrencyFromCountry(country),
        logoBlob: avi || undefined,
        requestId,
      }).catch((error) => showFailure(error)),
    (errors) =>
      showToast({ type: 'error', title: Object.values(errors)[0]?.message || 'Please fill out all required fields' }),
  );

  return (
    <Page headerTitle="Create Organization">
      <PageKeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <FormWrapper>
          <LabeledInputPreview
            label="Country"
            value={countryList.find(({ code }) => code === country)?.name ?? 'Choose'}
            onPress={() => router.push('/groups/create/select-country')}
          />
          <LabeledInput
            control={form.control}
            formState={formState}
            name="name"
            rules={nameRules}
            label="What is your organization called?"
            placeholder="Brand Name"
            column
          />
          <LogoPicker logo={avi} onPick={uploadImage} />
        </FormWrapper>
        <LegacyButton disabled={name === '' || !country} loading={isUploading || isRunning} onPress={() => run(create)}>
          Continue
        </LegacyButton>
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const FormWrapper = ({ children }: PropsWithChildren) => <View style={styles.form}>{children}</View>;

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
  form: { flexGrow: 1, gap: Spacing.M },
});
