import { View } from 'react-native';
import { happened } from '@/services/api/happened';
import { ConsequentialActionButton } from '@/ui/controls/hold-button/ConsequentialActionButton';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { PayoutMethod } from '../data/useGetGroupFinance';
import { useRemovePayoutMethod } from '../data/useRemovePayoutMethod';
import { useSetDefaultPayoutMethod } from '../data/useSetDefaultPayoutMethod';

const HOLD_MS = 1000;

type Props = { groupId: string; method: PayoutMethod; onDone: () => void };

/** Makes one of several methods the default, or removes it. */
export function PayoutMethodActions({ groupId, method, onDone }: Props) {
  const { showToast, showFailure } = useToast();
  const { run } = useOneAtATime();

  const outcomes = (success: string, failure: string) => ({
    async onSuccess() {
      showToast({ type: 'success', title: success });
      await happened('payoutMethodsChanged');
      onDone();
    },
    onError(error: unknown) {
      showFailure(error, failure);
      // Perhaps only the answer was lost.
      void happened('payoutMethodsChanged');
    },
    meta: { endsRefusedSession: true },
  });
  const setDefault = useSetDefaultPayoutMethod(
    outcomes('Default Payout Method Set', 'There was an error setting your default payout method'),
  );
  const remove = useRemovePayoutMethod(
    outcomes('Payout Method Removed', 'There was an error removing your payout method'),
  );
  const send = ({ mutateAsync }: typeof remove) =>
    run(() => mutateAsync({ groupId, payoutMethodId: method.id }).catch(() => {}));

  const isBank = method.type === 'bank_account';
  return (
    <View className="mt-4 gap-3">
      {isBank && !method.isDefault ? (
        <LegacyButton
          variant="white"
          loading={setDefault.isPending}
          onPress={() => {
            haptic('medium');
            void send(setDefault);
          }}
        >
          Make My Default Payout Method
        </LegacyButton>
      ) : (
        <LegacyButton variant="outline" disabled>
          {method.isDefault ? 'Default Payout Method' : 'Cannot be Set as Default Payout Method'}
        </LegacyButton>
      )}
      {!method.isDefault && (
        <ConsequentialActionButton
          variant="dark"
          pressDuration={HOLD_MS}
          fromBackgroundColor={Colors.backgroundDark}
          toBackgroundColor={Colors.red}
          fromTextColor={Colors.white}
          toTextColor={Colors.black}
          disabled={remove.isPending}
          onRelease={() => send(remove)}
        >
          {`Hold to Delete ${isBank ? 'Bank Account' : 'Debit Card'}`}
        </ConsequentialActionButton>
      )}
    </View>
  );
}
