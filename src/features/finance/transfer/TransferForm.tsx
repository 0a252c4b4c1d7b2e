/*
 * Holds the wish for a transfer, its type and amount, until it is submitted. Limits, fee, net
 * amount and permission are computed from the terms and that wish on every render, so they follow
 * a balance that changes while the form is open. The settings component reports edits, and the
 * button hands the current wish to onSubmit.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { countryCanInstantPayout } from '@/domain/countries';
import type { TransferType } from '@/domain/money/instantTransfers';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { formatPrice } from '@/shell/text/money';
import { Button } from '@/ui/foundation/press/Button';
import { ChangeGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { TransferBalanceModalTransferSettings } from './TransferBalanceModalTransferSettings';
import {
  isAllowed,
  isPayable,
  maxOf,
  openingType,
  priceOf,
  type TransferTerms,
  type TransferWish,
} from './transferTerms';

type Props = { terms: TransferTerms; onSubmit: (wish: TransferWish) => void };

/** The form is mounted when the sheet opens. The balance of that moment comes a little later. */
export function TransferForm({ terms, onSubmit }: Props) {
  const { trackTransferPaymentTypeSelected } = useTrackRudderStackEvent();
  // openingType runs once, on mounting. Terms that arrive later change the limits but not the
  // chosen type.
  const [type, setType] = useState(() => openingType(terms));
  /** There is none as long as the whole balance is to go. */
  const [typedAmount, setTypedAmount] = useState<number>();
  // With nothing typed, the amount follows the maximum of the type. A typed 0 stays 0, since ??
  // replaces only null and undefined.
  const wish = { type, amount: typedAmount ?? maxOf(terms, type) };
  const { rate, fee, net } = priceOf(terms, wish);

  function changeType(type: TransferType) {
    setType(type);
    // A typed amount equal to the old maximum is taken as the whole balance and follows the new
    // type. With limits of 200 standard and 150 instant, a typed 200 becomes 150 on changing to
    // instant, while 80 stays 80. wish.type is still the old type here, as the new state shows up
    // only in the next render.
    if (typedAmount === maxOf(terms, wish.type)) setTypedAmount(undefined);
    void trackTransferPaymentTypeSelected(type, {
      params: { modalName: 'transfer_balance', fee, payout: wish.amount },
    });
  }

  // The button names the net amount, while the field above holds the amount before the fee.
  // ChangeGuard gets both balances in one string, so a change in either changes its meaning.
  return (
    <View className="flex-1">
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: 8 }} showsVerticalScrollIndicator={false}>
        <TransferBalanceModalTransferSettings
          currencySymbol={terms.currencySymbol}
          maxBalance={maxOf(terms, wish.type)}
          transferAmount={wish.amount}
          onChangeTransferAmount={setTypedAmount}
          transferType={wish.type}
          onChangeTransferType={changeType}
          existsInstantly={countryCanInstantPayout(terms.currency)}
          isPayable={isPayable(terms, wish.amount)}
          canTransferBalanceInstantly={terms.canTransferBalanceInstantly}
          baseTransferFee={rate}
          transferFee={fee}
        />
      </BottomSheetScrollView>
      <View className="mt-2">
        <Button size="lg" shape="pill" disabled={!isAllowed(terms, wish)} onPress={() => onSubmit(wish)}>
          {`Transfer ${formatPrice(net, terms.currencySymbol)}`}
        </Button>
        <ChangeGuard meaning={`${terms.maxStandardBalance} ${terms.maxInstantBalance}`} />
      </View>
    </View>
  );
}
