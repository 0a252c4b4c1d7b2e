import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { countryCanInstantPayout } from '@/domain/countries';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { PermissionsFailure } from '@/features/permissions/PermissionsFailure';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { AT_EACH_VISIT } from '@/services/api/queryChoices';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useOrgDashboardFinancePageSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { useLocale, withCurrency } from '@/shell/text/money';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { WebViewModal } from '@/ui/controls/web-sheet/WebViewModal';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { useRefresh } from '@/ui/foundation/lists/listRules';
import { RefreshControl } from '@/ui/foundation/lists/RefreshControl';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useGettingStartedPrompt, VexoGettingStartedCTAModal } from './getting-started/VexoGettingStartedCTAModal';
import { AccountPayoutMethods } from './page/AccountPayoutMethods';
import { AccountPayouts } from './page/AccountPayouts';
import { AccountStatus } from './page/AccountStatus';
import { Balances } from './page/Balances';
import { hasBankAccount, useGetGroupFinance, useGetGroupForFinancials } from './page/financeRecords';
import { PaymentMethodModal } from './page/PaymentMethodModal';
import { useStripeOnboarding } from './page/useStripeOnboarding';
import { TransferBalanceModal } from './transfer/TransferBalanceModal';
import { canTransfer, transferTerms } from './transfer/transferTerms';

/** An organization's balances, the state of its payment account, its payouts and where they go. */
export function FinancePage() {
  const { groupId, showGettingStarted } = useOrgDashboardFinancePageSearchParams();
  const router = useSafeRouter();
  const locale = useLocale();
  const financeQuery = useGetGroupFinance({ groupId }, AT_EACH_VISIT);
  const financialsQuery = useGetGroupForFinancials({ groupId }, AT_EACH_VISIT);
  useFreshOnReturn(financeQuery);
  useFreshOnReturn(financialsQuery);
  const finance = financeQuery.data;
  const financials = financialsQuery.data;

  const [isTransferOpen, setTransferOpen] = useState(false);
  const [isMethodChoiceOpen, setMethodChoiceOpen] = useState(false);
  const onboarding = useStripeOnboarding(groupId, financials);
  const gettingStarted = useGettingStartedPrompt(showGettingStarted, financials);
  const pull = useRefresh(async () => [await financialsQuery.refetch(), await financeQuery.refetch()]);

  if (isForbidden(financeQuery.error) || isForbidden(financialsQuery.error)) return <NoPermissionPage />;

  const retry = { onRetry: () => Promise.all([financialsQuery.refetch(), financeQuery.refetch()]) };
  const failure = failureOf(financeQuery, retry) ?? failureOf(financialsQuery, retry);
  const isLoaded = !!finance && !!financials;
  const lists = { isLoading: !isLoaded, needsStripeOnboarding: !!financials?.needsStripeOnboarding };
  const payoutMethods = finance?.payoutMethods ?? [];
  const currencyFormatter = (amount: number) => withCurrency(locale, amount, finance?.currency ?? 'USD');

  const addBankAccount = () =>
    router.push({ pathname: '/groups/[groupId]/finance/add-bank-account', params: { groupId } });
  const addPayoutMethod = () =>
    countryCanInstantPayout(financials?.currency) ? setMethodChoiceOpen(true) : addBankAccount();
  const manageMethod = (payoutMethodId: string) =>
    router.push({ pathname: '/groups/[groupId]/finance/[payoutMethodId]', params: { groupId, payoutMethodId } });

  return (
    <Page headerTitle="Finance Management">
      <PageScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl {...pull} color={Colors.white} />}
      >
        {(finance || !failure) && (
          <Balances {...{ finance, financials, currencyFormatter }} isLoading={!failure && !isLoaded} />
        )}
        {failure ? (
          <LoadFailure {...failure} />
        ) : (
          <>
            {isLoaded && (
              <AccountStatus
                canAcceptPayments={financials.canAcceptPayments}
                canInitiatePayouts={financials.canInitiatePayouts}
                needsStripeOnboarding={financials.needsStripeOnboarding}
                pendingDocumentsVerification={financials.isPendingDocumentVerification}
                hasBankAccount={hasBankAccount(finance)}
                hasTicketSales={!!financials.gmv}
                onClickAddBankAccount={addBankAccount}
                onClickSubmitInfo={onboarding.showRequirements}
              />
            )}
            <PermissionsFailure />
            <RequirePermissions groupId={groupId} requiredPermissions={['transfer_current_balance']}>
              {() => (
                <LegacyButton
                  disabled={!isLoaded || !canTransfer(finance, financials)}
                  onPress={() => setTransferOpen(true)}
                  pressableStyle={styles.transfer}
                >
                  Transfer Balance
                </LegacyButton>
              )}
            </RequirePermissions>
            <AccountPayouts
              {...lists}
              payouts={finance?.payouts ?? []}
              currencyFormatter={currencyFormatter}
              hasPayoutMethods={payoutMethods.length > 0}
            />
            <AccountPayoutMethods
              {...lists}
              groupId={groupId}
              payoutMethods={payoutMethods}
              clickableMethods={payoutMethods.length > 1}
              onPressMethod={manageMethod}
              handleOpenPayoutMethodModal={addPayoutMethod}
            />
          </>
        )}
        <TabBarSpacingView />
      </PageScrollView>

      <WebViewModal title="Payout onboarding" {...onboarding.webView} />
      <PaymentMethodModal
        isOpen={isMethodChoiceOpen}
        onClose={() => setMethodChoiceOpen(false)}
        onAddBankAccount={addBankAccount}
      />
      {isLoaded && (
        <TransferBalanceModal
          key={groupId}
          groupId={groupId}
          terms={transferTerms(finance, financials)}
          isOpen={isTransferOpen}
          onClose={() => setTransferOpen(false)}
        />
      )}
      <VexoGettingStartedCTAModal {...gettingStarted} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Spacing.XXL, paddingTop: Spacing.L, paddingBottom: Spacing.L },
  transfer: { marginHorizontal: Spacing.L },
});
