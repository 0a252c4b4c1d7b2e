import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/shell/page/Page';
import { PageKeyboardAwareScrollView } from '@/ui/controls/page-lists/PageKeyboardAwareScrollView';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ title: string; submitText?: string; canSubmit: boolean; onSubmit: () => void }>;

/** A form that is sent from its header. */
export const SettingsFormPage = ({ title, submitText, canSubmit, onSubmit, children }: Props) => (
  <Page
    headerTitle={title}
    rightIcon={<FormHeaderButton text={submitText} disabled={!canSubmit} onDonePress={onSubmit} />}
  >
    <PageKeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
      <TabBarSpacingView />
    </PageKeyboardAwareScrollView>
  </Page>
);

/** Tells what a setting does. */
export const Note = ({ text }: { text: string }) => <Paragraph variants={['small', 'grey']}>{text}</Paragraph>;

const styles = StyleSheet.create({
  content: { gap: Spacing.L, paddingHorizontal: Spacing.L, paddingTop: Spacing.L },
});
