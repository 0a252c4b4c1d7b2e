import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { countryCanInstantPayout } from '@/domain/countries';
import { MIN_GMV_FOR_INSTANT_PAYOUT } from '@/domain/money/instantTransfers';
import { SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import type { GroupFinance, GroupFinancials } from './financeRecords';

type Props = {
  finance?: GroupFinance;
  financials?: GroupFinancials;
  isLoading: boolean;
  currencyFormatter: (amount: number) => string;
};

export const Balances = ({ finance, financials, isLoading, currencyFormatter }: Props) => (
  <SettingsSection>
    <View className="gap-4 p-4">
      <Detail
        label="Available Balance"
        value={finance && currencyFormatter(finance.balanceNumber)}
        loading={!finance}
      />
      {financials && countryCanInstantPayout(financials.currency) && financials.gmv >= MIN_GMV_FOR_INSTANT_PAYOUT && (
        <Detail
          label="Instant Available Balance"
          value={finance && currencyFormatter(finance.instantAvailableBalanceNumber)}
          loading={!finance}
        />
      )}
      <Detail
        label="Pending Balance"
        // Not every server sends the number.
        value={
          finance?.pendingBalanceNumber === undefined
            ? finance?.pendingBalance
            : currencyFormatter(finance.pendingBalanceNumber)
        }
        loading={!finance}
      />
      {(financials || isLoading) && (
        <Detail
          label="Country (Currency)"
          value={financials && `${financials.country} (${financials.currency})`}
          loading={isLoading}
        />
      )}
    </View>
  </SettingsSection>
);

function Detail({ label, value, loading }: { label: string; value: ReactNode; loading: boolean }) {
  const shown = typeof value === 'string' ? <Paragraph variants="medium">{value}</Paragraph> : value;
  return (
    <View className="min-h-5 flex-row items-center justify-between gap-3">
      <Paragraph variants={['small', 'greyLight']} style={styles.label}>
        {label}
      </Paragraph>
      {loading ? <LegacySkeleton width={30} height={20} borderRadius={5} /> : shown}
    </View>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
