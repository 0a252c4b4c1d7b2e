/*
 * Picks the single most urgent action for the two capability statuses and shows it as one button.
 * The actions stand in an ordered list and the first that fits either status wins. Submitting
 * information and adding a bank account are left to the parent's callbacks; contacting support is
 * handled here by composing a mail.
 */
import type { CapabilityStatus } from '@/domain/money/accountCapabilities';
import { settings } from '@/platform/device/settings';
import { compose } from '@/platform/other-apps/composer';
import { mailLink } from '@/shell/sharing/openLinks';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type StatusActions = { onClickAddBankAccount: () => void; onClickSubmitInfo: () => void };

type Props = StatusActions & { sellTicketsStatus: CapabilityStatus; payoutsStatus: CapabilityStatus };

export function AccountStatusActionButton({
  sellTicketsStatus,
  payoutsStatus,
  onClickAddBankAccount,
  onClickSubmitInfo,
}: Props) {
  const { showToast } = useToast();

  async function contactSupport() {
    const link = mailLink(
      settings.supportEmail,
      'Disabled Account Status',
      'I am reaching out because my account status is disabled in the finance page of the Vexo mobile app.',
    );
    // A rejected compose counts as false, so both kinds of failure end in the toast that names the
    // address.
    if (await compose(link).catch(() => false)) return;
    showToast({ type: 'error', title: `Unable to send mail, please try reaching out to ${settings.supportEmail}` });
  }

  // The order is the priority. With sales at 'info needed soon' and payouts at 'info required
  // now', the button reads 'View Required Info'.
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
  // Two enabled statuses match no entry, and nothing is rendered.
  return action && <LabeledInputPreview label={action.label} onPress={action.onPress} />;
}
