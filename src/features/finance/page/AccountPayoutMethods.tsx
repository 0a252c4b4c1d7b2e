import { CreditCard, Landmark } from 'lucide-react-native';
import { Fragment } from 'react';
import { View } from 'react-native';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { Icon } from '@/ui/foundation/icons/Icon';
import type { PayoutMethod } from './financeRecords';
import { EmptySection, SectionSpinner } from './SectionStates';

type Props = {
  groupId: string;
  payoutMethods: PayoutMethod[];
  clickableMethods: boolean;
  needsStripeOnboarding: boolean;
  isLoading: boolean;
  onPressMethod: (payoutMethodId: string) => void;
  handleOpenPayoutMethodModal: () => void;
};

export function AccountPayoutMethods({
  groupId,
  payoutMethods,
  clickableMethods,
  needsStripeOnboarding,
  isLoading,
  onPressMethod,
  handleOpenPayoutMethodModal,
}: Props) {
  const { hasPermission: canAdd } = useCheckPermissions(['add_bank_account'], groupId, undefined, GATE_FRESHNESS);

  function content() {
    if (isLoading) return <SectionSpinner />;
    if (payoutMethods.length === 0 && needsStripeOnboarding) {
      return <EmptySection text="Complete financial onboarding before adding payout methods." />;
    }
    if (payoutMethods.length === 0 && !canAdd) return null;
    const defaultFirst = [...payoutMethods].sort((a, b) => Number(b.isDefault) - Number(a.isDefault));
    return (
      <>
        {defaultFirst.map((method) => (
          <Fragment key={method.id}>
            <AccountPayoutMethod
              payoutMethod={method}
              onPress={clickableMethods ? () => onPressMethod(method.id) : undefined}
            />
            <SettingsDivider />
          </Fragment>
        ))}
        {canAdd && <AddPayoutMethod onPress={handleOpenPayoutMethodModal} />}
      </>
    );
  }

  const shown = content();
  return shown && <SettingsSection title="Payout Methods">{shown}</SettingsSection>;
}

function AccountPayoutMethod({ payoutMethod, onPress }: { payoutMethod: PayoutMethod; onPress?: () => void }) {
  const { type, name = '', last4, isDefault } = payoutMethod;
  return (
    <View className="flex-row items-center gap-3 px-4">
      <Icon as={type === 'card' ? CreditCard : Landmark} size={22} />
      <View className="flex-1">
        <LabeledInputPreview
          label={name}
          subtitle={(type === 'card' ? 'Card •••• ' : 'Bank •• ') + last4}
          value={isDefault ? 'Default' : undefined}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

function AddPayoutMethod({ onPress }: { onPress: () => void }) {
  const { trackEvent } = useMixpanel();
  const press = () => {
    void trackEvent({ eventName: 'Mobile-  Add Payment Method-  Organizer Finance' });
    onPress();
  };
  return (
    <SettingsItem>
      <LabeledInputPreview label="Add Payout Method" onPress={press} />
    </SettingsItem>
  );
}
