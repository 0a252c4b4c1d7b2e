import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isForbidden, NoPermissionPage, PageFailure, PageLoading } from '@/features/permissions/PageFailure';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { useGroupSearchParams, usePayoutMethodSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { type PayoutMethod, useGetGroupFinance } from './page/financeRecords';
import { type BankLabels, bankLabelsOf } from './payout-method/bankDetails';
import { PayoutMethodActions } from './payout-method/PayoutMethodActions';
import { useBackToFinance } from './payout-method/useBackToFinance';

/** One bank account or debit card of an organization. */
export function ManagePayoutMethod() {
  const { groupId } = useGroupSearchParams();
  const { payoutMethodId } = usePayoutMethodSearchParams();
  const query = useGetGroupFinance({ groupId });
  const finance = query.data;
  const method = finance?.payoutMethods.find(({ id }) => id === payoutMethodId);

  const [isChanged, setChanged] = useState(false);
  useBackToFinance(groupId, isChanged || (!!finance && !method && !query.isFetching));

  const failure = failureOf(query);
  if (isForbidden(query.error)) return <NoPermissionPage />;
  if (failure) return <PageFailure {...failure} />;
  if (!finance) return <PageLoading />;
  if (!method) return null;

  const title = method.type === 'bank_account' ? 'Manage Bank Account' : 'Manage Debit Card';
  return (
    <Page headerTitle={title}>
      <PageScrollView contentContainerStyle={styles.content}>
        <Header role="heading" aria-level={4} variants={['h4']}>
          {title}
        </Header>
        <PayoutMethodDetails method={method} labels={bankLabelsOf(finance.currency)} />
        {finance.payoutMethods.length > 1 && (
          <RequirePermissions groupId={groupId} requiredPermissions={['add_bank_account']} unlessRefused>
            {() => <PayoutMethodActions groupId={groupId} method={method} onDone={() => setChanged(true)} />}
          </RequirePermissions>
        )}
      </PageScrollView>
    </Page>
  );
}

function PayoutMethodDetails({ method, labels }: { method: PayoutMethod; labels: BankLabels }) {
  const { accountHolderName, routingNumber, last4, zipCode } = method;
  const isCard = method.type !== 'bank_account';
  return (
    <>
      <Row label="Account Holder Name" value={accountHolderName} />
      {labels.routing && <Row label={labels.routing} value={routingNumber} />}
      <Row
        label={isCard ? 'Card Number' : labels.account}
        value={last4 && (isCard ? '•••• •••• •••• ' : '•••••• ') + last4}
        isInOneLine={isCard}
      />
      <Row label="ZIP" value={zipCode} isInOneLine={isCard} />
    </>
  );
}

const Row = ({ label, value, isInOneLine }: { label: string; value?: string; isInOneLine?: boolean }) =>
  value ? (
    <View className={cn('gap-2 border-border border-b pb-3', isInOneLine && 'flex-row flex-wrap justify-between')}>
      <Paragraph variants="medium">{label}</Paragraph>
      <Paragraph variants={['medium', 'grey']}>{value}</Paragraph>
    </View>
  ) : null;

const styles = StyleSheet.create({
  content: { gap: Spacing.XL, paddingHorizontal: Spacing.XL, paddingTop: Spacing.XL, paddingBottom: Spacing.XL },
});
