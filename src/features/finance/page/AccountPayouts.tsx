import { Fragment } from 'react';
import { View } from 'react-native';
import { SettingsDivider, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import type { Payout } from './financeRecords';
import { EmptySection, SectionSpinner } from './SectionStates';
import { capitalizeWords, getIcon, TAG_COLORS, type Tag } from './tags';

const TAGS = new Map<string, Tag>([
  ['PAID', 'Success'],
  ['PENDING', 'Warning'],
  ['IN TRANSIT', 'Warning'],
  ['FAILED', 'Error'],
  ['CANCELED', 'Error'],
]);

type Props = {
  payouts: Payout[];
  currencyFormatter: (amount: number) => string;
  hasPayoutMethods: boolean;
  needsStripeOnboarding: boolean;
  isLoading: boolean;
};

export const AccountPayouts = (props: Props) => (
  <SettingsSection title="Payouts">
    <Payouts {...props} />
  </SettingsSection>
);

function Payouts({ payouts, currencyFormatter, hasPayoutMethods, needsStripeOnboarding, isLoading }: Props) {
  if (isLoading) return <SectionSpinner />;
  if (!needsStripeOnboarding && !hasPayoutMethods) {
    return <EmptySection text="You need to add a bank account or debit card to pay out your balance" />;
  }
  if (payouts.length === 0) return <EmptySection text="No payouts have been scheduled yet!" />;
  return payouts.map((payout, index) => (
    <Fragment key={payout.id}>
      {index > 0 && <SettingsDivider />}
      <AccountPayoutRow payout={payout} currencyFormatter={currencyFormatter} />
    </Fragment>
  ));
}

function AccountPayoutRow({ payout, currencyFormatter }: { payout: Payout } & Pick<Props, 'currencyFormatter'>) {
  const tag = TAGS.get(payout.status);
  return (
    <View className="flex-row items-center gap-2 px-4 py-3">
      <View className="flex-1 gap-1">
        <Paragraph variants="large">{currencyFormatter(payout.amount)}</Paragraph>
        <Paragraph variants={['small', 'grey']}>{payout.arrival_date}</Paragraph>
      </View>
      <Paragraph variants="small" style={tag && { color: toRGBA(TAG_COLORS[tag], 0.8) }}>
        {capitalizeWords(payout.status)}
      </Paragraph>
      {getIcon(tag)}
    </View>
  );
}
