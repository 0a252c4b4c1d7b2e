import { StyleSheet } from 'react-native';
import {
  type CapabilityStatus,
  getAccountFinancialCapabilityStatus,
  getCapabilityStatusDisplay,
  getCapabilityStatusExplanation,
} from '@/domain/money/accountCapabilities';
import { settings } from '@/platform/device/settings';
import { alert } from '@/platform/dialogs/alert';
import { compose } from '@/platform/other-apps/composer';
import { mailLink } from '@/shell/sharing/openLinks';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { capitalizeWords, getIcon, TAG_COLORS, type Tag } from './tags';

type Props = Parameters<typeof getAccountFinancialCapabilityStatus>[0] & StatusActions;

/** Whether the organization may pay out and sell, and the one next step if not. */
export function AccountStatus({ onClickAddBankAccount, onClickSubmitInfo, ...account }: Props) {
  const { payoutsStatus, sellTicketsStatus } = getAccountFinancialCapabilityStatus(account);
  return (
    <SettingsSection>
      <AccountStatusRow capability="Transfers" capabilityStatus={payoutsStatus} />
      <SettingsDivider />
      <AccountStatusRow capability="Sales" capabilityStatus={sellTicketsStatus} />
      {(payoutsStatus !== 'enabled' || sellTicketsStatus !== 'enabled') && (
        <>
          <SettingsDivider />
          <SettingsItem>
            <AccountStatusActionButton
              {...{ payoutsStatus, sellTicketsStatus, onClickAddBankAccount, onClickSubmitInfo }}
            />
          </SettingsItem>
        </>
      )}
    </SettingsSection>
  );
}

function tagOf(status: CapabilityStatus): Tag {
  if (status === 'enabled') return 'Success';
  return status === 'disabled' || status === 'info required now' ? 'Error' : 'Warning';
}

type RowProps = { capability: string; capabilityStatus: CapabilityStatus };

function AccountStatusRow({ capability, capabilityStatus }: RowProps) {
  const tag = tagOf(capabilityStatus);
  const text = capitalizeWords(getCapabilityStatusDisplay(capabilityStatus));
  const explanation = getCapabilityStatusExplanation(capabilityStatus);
  return (
    <SettingsItem className="flex-row items-center gap-3">
      <Paragraph variants="medium" style={styles.name}>
        {capability}
      </Paragraph>
      <Pressable
        role={explanation ? 'button' : undefined}
        aria-label={`${capability}: ${text}`}
        disabled={!explanation}
        onPress={() => alert(capability, explanation)}
        style={styles.tag}
      >
        <Paragraph variants="small" style={{ color: TAG_COLORS[tag] }}>
          {text}
        </Paragraph>
      </Pressable>
      {getIcon(tag)}
    </SettingsItem>
  );
}

type StatusActions = { onClickAddBankAccount: () => void; onClickSubmitInfo: () => void };

type ActionProps = StatusActions & { sellTicketsStatus: CapabilityStatus; payoutsStatus: CapabilityStatus };

function AccountStatusActionButton({
  sellTicketsStatus,
  payoutsStatus,
  onClickAddBankAccount,
  onClickSubmitInfo,
}: ActionProps) {
  const { showToast } = useToast();

  async function contactSupport() {
    const link = mailLink(
      settings.supportEmail,
      'Disabled Account Status',
      'I am reaching out because my account status is disabled in the finance page of the Vexo mobile app.',
    );
    if (await compose(link).catch(() => false)) return;
    showToast({ type: 'error', title: `Unable to send mail, please try reaching out to ${settings.supportEmail}` });
  }

  const mostUrgentFirst: { label: string; onPress: () => void; statuses: CapabilityStatus[] }[] = [
    { label: 'View Required Info', onPress: onClickSubmitInfo, statuses: ['info required now'] },
    { label: 'View Requested Info', onPress: onClickSubmitInfo, statuses: ['info needed soon'] },
    { label: 'Add Bank Account', onPress: onClickAddBankAccount, statuses: ['add bank account'] },
    {
      label: 'Contact Support',
      onPress: contactSupport,
      statuses: ['pending info verification', 'pending VEXO verification', 'disabled'],
    },
  ];
  const action = mostUrgentFirst.find(
    ({ statuses }) => statuses.includes(sellTicketsStatus) || statuses.includes(payoutsStatus),
  );
  return action && <LabeledInputPreview label={action.label} onPress={action.onPress} />;
}

const styles = StyleSheet.create({
  name: { minWidth: '38%' },
  tag: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
