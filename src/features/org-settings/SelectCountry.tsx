import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { countryList } from '@/domain/countries';
import { hasEveryWord } from '@/domain/text';
import { Page } from '@/shell/page/Page';
import { RadioItem } from '@/ui/controls/choice/RadioItem';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { PageKeyboardAwareScrollView } from '@/ui/controls/page-lists/PageKeyboardAwareScrollView';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useCreateOrganizationContext } from './create/CreateOrganizationContext';
import { Note } from './kit/SettingsFormPage';

export function SelectCountry() {
  const { country, onChangeCountry } = useCreateOrganizationContext();
  const { safeGoBack } = useSafeGoBack();
  const { control } = useForm({ defaultValues: { search: '' } });
  const search = useWatch({ control, name: 'search' });
  const found = countryList.filter(({ name }) => hasEveryWord(name, search));

  return (
    <Page headerTitle="Choose Country" rightIcon={<FormHeaderButton onDonePress={safeGoBack} />}>
      <PageKeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Note text="Vexo is available in multiple countries. Choose your country of operation." />
        <SearchBar control={control} name="search" aria-label="Search Countries" placeholder="Search Countries" />
        <View role="radiogroup" aria-label="Country">
          {found.map(({ name, code }) => (
            <RadioItem key={code} label={name} selected={code === country} onPress={() => onChangeCountry(code)} />
          ))}
        </View>
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.L },
});
