/*
 * Lists the stored details of a payout method as labelled rows. Cards and bank accounts differ in
 * label, masking and layout, and a detail without a value leaves no row behind.
 */
import { View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import type { PayoutMethod } from '../data/useGetGroupFinance';
import type { BankLabels } from './bankDetails';

export function PayoutMethodDetails({ method, labels }: { method: PayoutMethod; labels: BankLabels }) {
  const { accountHolderName, routingNumber, last4, zipCode } = method;
  const isCard = method.type !== 'bank_account';
  // The plus binds tighter than the &&, so a missing last4 gives no value rather than bare dots.
  // With "6789" a bank account reads "•••••• 6789".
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
