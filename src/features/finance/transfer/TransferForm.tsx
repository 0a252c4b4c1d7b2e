import { useState } from 'react';
import { View } from 'react-native';
import { countryCanInstantPayout } from '@/domain/countries';
import type { TransferType } from '@/domain/money/instantTransfers';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { formatPrice } from '@/shell/text/money';
import { Button } from '@/ui/foundation/press/Button';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { TransferBalanceModalTransferSettings } from './TransferBalanceModalTransferSettings';
import {
  isAllowed,
  isPayable,
  maxOf,
  openingWish,
  priceOf,
  type TransferTerms,
  type TransferWish,
  withType,
} from './transferTerms';

type Props = { terms: TransferTerms; onSubmit: (wish: TransferWish) => void };

/** The form is mounted when the sheet opens, and so begins with the balance of that moment. */
export function TransferForm({ terms, onSubmit }: Props) {
  const { trackTransferPaymentTypeSelected } = useTrackRudderStackEvent();
  const [wish, setWish] = useState(() => openingWish(terms));
  const { rate, fee, net } = priceOf(terms, wish);

  function changeType(type: TransferType) {
    setWish(withType(terms, wish, type));
    void trackTransferPaymentTypeSelected(type, {
      params: { modalName: 'transfer_balance', fee, payout: wish.amount },
    });
  }

  return (
    <View className="flex-1">
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: 8 }} showsVerticalScrollIndicator={false}>
        <TransferBalanceModalTransferSettings
          currencySymbol={terms.currencySymbol}
          maxBalance={maxOf(terms, wish.type)}
          transferAmount={wish.amount}
          onChangeTransferAmount={(amount) => setWish({ ...wish, amount })}
          transferType={wish.type}
          onChangeTransferType={changeType}
          existsInstantly={countryCanInstantPayout(terms.currency)}
          isPayable={isPayable(terms, wish.amount)}
          canTransferBalanceInstantly={terms.canTransferBalanceInstantly}
          baseTransferFee={rate}
          transferFee={fee}
        />
      </BottomSheetScrollView>
      <Button size="lg" shape="pill" className="mt-2" disabled={!isAllowed(terms, wish)} onPress={() => onSubmit(wish)}>
        {`Transfer ${formatPrice(net, terms.currencySymbol)}`}
      </Button>
    </View>
  );
}
