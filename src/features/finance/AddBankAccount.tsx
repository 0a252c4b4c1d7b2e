import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { FullPageRequirePermissions } from '@/features/permissions/FullPageRequirePermissions';
import { PageFailure } from '@/features/permissions/PageFailure';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { PageKeyboardAwareScrollView } from '@/ui/controls/page-lists/PageKeyboardAwareScrollView';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { EventVisualsLoader } from '@/ui/foundation/loading/VexoLoader';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { BankDetailsStep, CodeStep } from './payout-method/addBankAccountSteps';
import { AddBankAccountFormSchema, bankLabelsOf } from './payout-method/bankDetails';
import { useAddBankAccount } from './payout-method/useAddBankAccount';
import { useBackToFinance } from './payout-method/useBackToFinance';

const TITLE = 'Add Bank Account';

/** Adds a payout method. Its numbers go to the provider, and never to our server. */
export function AddBankAccount() {
  const { groupId } = useGroupSearchParams();
  return (
    <FullPageRequirePermissions groupId={groupId} requiredPermissions={['add_bank_account']}>
      {() => <OnceCurrencyIsKnown groupId={groupId} />}
    </FullPageRequirePermissions>
  );
}

/** The currency decides which numbers are asked for. */
function OnceCurrencyIsKnown({ groupId }: { groupId: string }) {
  const query = useGetGroup({ groupId });
  const failure = failureOf(query);
  if (failure) return <PageFailure {...failure} />;
  if (query.data) return <Steps groupId={groupId} currency={query.data.group.currency} />;
  return (
    <Page headerTitle={TITLE}>
      <EventVisualsLoader />
    </Page>
  );
}

function Steps({ groupId, currency }: { groupId: string; currency: string }) {
  const labels = bankLabelsOf(currency);
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    resolver: zodResolver(AddBankAccountFormSchema(labels)),
    defaultValues: { accountName: '', routingNumber: '', accountNumber: '' },
  });
  const { isCodeStep, isBusy, isAdded, onAddBankAccount, confirm, leaveCodeStep } = useAddBankAccount(
    groupId,
    currency,
  );
  // One step back from the code is the form, as it was typed.
  usePreventRemove(useIsFocused() && isCodeStep && !isBusy, leaveCodeStep);
  useBackToFinance(groupId, isAdded);

  return (
    <Page
      headerTitle={isCodeStep ? 'Verify Addition' : TITLE}
      rightIcon={!isCodeStep && <FormHeaderButton disabled={isBusy} onDonePress={handleSubmit(onAddBankAccount)} />}
    >
      <PageKeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {isCodeStep ? (
          <CodeStep isBusy={isBusy} onConfirm={confirm} onGoBack={leaveCodeStep} />
        ) : (
          <BankDetailsStep control={control} formState={formState} labels={labels} />
        )}
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.XL, paddingHorizontal: Spacing.XL, paddingTop: Spacing.XL, paddingBottom: Spacing.XL },
});
