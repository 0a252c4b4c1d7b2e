import type { PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { Page } from './Page';

type Props = PropsWithChildren<{
  title: string;
  buttonText?: string;
  formState: { isDirty: boolean; errors: object };
  isSending?: boolean;
  onSubmit: () => void;
}>;

export const canSubmit = ({ isDirty, errors }: Props['formState']) => isDirty && Object.keys(errors).length === 0;

/** A few fields, sent from the header. */
export function FormPage({ title, buttonText, formState, isSending, onSubmit, children }: Props) {
  const isDisabled = !canSubmit(formState);
  const submit = isSending ? (
    <ActivityIndicator aria-label="Sending" color={Colors.white} style={styles.spinner} />
  ) : (
    <FormHeaderButton text={buttonText} disabled={isDisabled} onDonePress={onSubmit} />
  );
  return (
    <Page headerTitle={title} rightIcon={submit}>
      <PageScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {children}
      </PageScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  spinner: { width: 66 },
  fields: { gap: Spacing.XL, paddingTop: Spacing.XL, paddingHorizontal: Spacing.L },
});
