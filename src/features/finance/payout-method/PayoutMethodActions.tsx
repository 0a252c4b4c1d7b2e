/*
 * Offers two writes on one payout method: making it the default and removing it. Both pass through
 * send, which adds the group and method ids, lets useOneAtATime run the call and tells the parent
 * through onDone once it has succeeded. The toasts hang on the callbacks of each mutation, so send
 * itself reports nothing.
 */
import { View } from 'react-native';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { ConsequentialActionButton } from '@/ui/controls/hold-button/ConsequentialActionButton';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { PayoutMethod } from '../page/financeRecords';

/**
 * Deleting takes a hold of one second, while setting the default acts on a plain press.
 */
const HOLD_MS = 1000;

type Props = { groupId: string; method: PayoutMethod; onDone: () => void };

/** Makes one of several methods the default, or removes it. */
export function PayoutMethodActions({ groupId, method, onDone }: Props) {
  const { showToast, showFailure } = useToast();
  const { run } = useOneAtATime();

  const outcomes = (success: string, failure: string) => ({
    onSuccess: () => showToast({ type: 'success', title: success }),
    onError: (error: unknown) => showFailure(error, failure),
  });
  const setDefault = useSetDefaultPayoutMethod(
    outcomes('Default Payout Method Set', 'There was an error setting your default payout method'),
  );
  const remove = useRemovePayoutMethod(
    outcomes('Payout Method Removed', 'There was an error removing your payout method'),
  );
  // Typed after remove, but setDefault fits as well, since both take the same two ids. The empty
  // second handler swallows the rejection, which onError already reports; without it the discarded
  // promise would end as an unhandled rejection. As onDone is the first argument of the same then,
  // it is skipped on failure.
  const send = ({ mutateAsync }: typeof remove) =>
    run(() => mutateAsync({ groupId, payoutMethodId: method.id }).then(onDone, () => {}));

  // The type and isDefault decide what shows: a default method gets a disabled label and no delete
  // button, another bank account gets both actions, and another card gets a disabled label and can
  // only be deleted.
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

/**
 * These constants stand below the component that needs them, which works because the hooks are
 * first called on rendering, after the module has been evaluated.
 */
const { setDefaultPayoutMethod, removePayoutMethod } = trpc.groups;

const useSetDefaultPayoutMethod = (options: Parameters<typeof setDefaultPayoutMethod.mutationOptions>[0]) =>
  useWrite(setDefaultPayoutMethod.mutationOptions(options), untilShown);

const useRemovePayoutMethod = (options: Parameters<typeof removePayoutMethod.mutationOptions>[0]) =>
  useWrite(removePayoutMethod.mutationOptions(options), untilShown);

/** The write runs until the methods on the screen have followed it. */
const untilShown = {
  changes: 'payoutMethodsChanged' as const,
  // Both writes use this name, so for group "g1" each is about "payout methods of g1".
  thing: ({ groupId }: { groupId: string }) => `payout methods of ${groupId}`,
  endsWhenShown: true,
};
