/*
 * Shows whether transfers and sales are enabled for an account, one row each, with a button for
 * the next step below as long as either is not. Both statuses are derived from the account on
 * every render. Each row turns its status into a colour, an icon, a text and, where there is one,
 * an explanation that opens on a press.
 */
import { StyleSheet } from 'react-native';
import {
  type CapabilityStatus,
  getAccountFinancialCapabilityStatus,
  getCapabilityStatusDisplay,
  getCapabilityStatusExplanation,
} from '@/domain/money/accountCapabilities';
import { alert } from '@/platform/dialogs/alert';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { AccountStatusActionButton, type StatusActions } from './AccountStatusActionButton';
import { capitalizeWords, getIcon, TAG_COLORS, type Tag } from './tags';

/**
 * The account fields are taken from the parameter of the domain function, so a field added there
 * becomes a prop here and reaches it through the rest spread without further changes.
 */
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

/**
 * Only 'disabled' and 'info required now' count as errors. Whatever else is not 'enabled' becomes
 * a warning, such as 'add bank account', and so would a status added later.
 */
function tagOf(status: CapabilityStatus): Tag {
  if (status === 'enabled') return 'Success';
  return status === 'disabled' || status === 'info required now' ? 'Error' : 'Warning';
}

type RowProps = { capability: string; capabilityStatus: CapabilityStatus };

function AccountStatusRow({ capability, capabilityStatus }: RowProps) {
  const tag = tagOf(capabilityStatus);
  const text = capitalizeWords(getCapabilityStatusDisplay(capabilityStatus));
  // Decides whether the status text can be pressed. Without an explanation it loses its button
  // role and is disabled, so no empty alert opens.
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

/**
 * The minimum width lets both status texts start at the same place as long as neither name is
 * wider than 38%. The tag fills the rest of the row, which also widens the area to press.
 */
const styles = StyleSheet.create({
  name: { minWidth: '38%' },
  tag: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
