import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useTabBarOverlap } from '@/ui/foundation/layout/useTabBarOverlap';
import { LegacyBottomSheet } from '@/ui/foundation/sheets/LegacyBottomSheet';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { AccountCard } from '../AccountCard';
import { ApproveDenyGroup } from '../approvals/ApproveDenyGroup';
import { type ApprovalStatus, type PendingApprovalOrder, useUpdatePendingApproval } from '../approvals/approvalCalls';
import { withApproveDenyWarning } from '../approvals/withApproveDenyWarning';
import { ApprovalModalSection } from './ApprovalModalSection';
import { CustomCheckoutFieldResponse } from './CustomCheckoutFieldResponse';
import { TicketOrTable } from './TicketOrTable';

const decisions = [
  { title: 'Approve', action: 'approved' as const, mixpanelEvent: 'Mobile-  Approve Guest Modal-  Approvals' },
  { title: 'Deny', action: 'denied' as const, mixpanelEvent: 'Mobile-  Deny Guest Modal-  Approvals' },
];
const confirmations = {
  approved: 'Mobile-  Confirm Approve Guest Modal-  Approvals',
  denied: 'Mobile-  Confirm Deny Guest Modal-  Approvals',
};

/** An organizer may ask the same question twice. */
const numbered = <Entry,>(entries: Entry[]) => entries.map((entry, key) => ({ entry, key }));

type Props = { isOpen: boolean; onClose: () => void; currentPendingApproval: PendingApprovalOrder };

/** One request in full: who asks, for what, and what they answered. */
export function ApproveGuestModal({ isOpen, onClose, currentPendingApproval: { _id, account, cart } }: Props) {
  const ids = useEventGroupSearchParams();
  const { push } = useSafeRouter();
  const { trackEvent } = useMixpanel();
  const marginBottom = useTabBarOverlap();
  const { mutate } = useUpdatePendingApproval({ onMutate: onClose });

  const decide = (status: ApprovalStatus) =>
    withApproveDenyWarning(_id, status, (updates) => {
      mutate({ eventId: ids.eventId, updates });
      void trackEvent({ eventName: confirmations[status] });
    });
  const openProfile = () =>
    push({
      pathname: '/groups/[groupId]/event/[eventId]/profile/[identifier]',
      params: { ...ids, identifier: `id:${account._id}` },
    });

  const files = cart.checkoutData.filter(({ isFileResponse }) => isFileResponse);
  const texts = cart.checkoutData.filter(({ isFileResponse }) => !isFileResponse);

  return (
    <LegacyBottomSheet
      isOpen={isOpen}
      onClose={onClose}
      snapPoints={['80%']}
      enablePanDownToClose
      dismissOnTapOutside
      backgroundStyle={styles.sheet}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <AccountCard account={account} onNavigateToProfile={openProfile} />
        <ApprovalModalSection header="Tickets" first>
          {numbered(cart.tickets).map(({ entry, key }) => (
            <TicketOrTable key={key} type="ticket" name={entry.type} quantity={entry.num} />
          ))}
          {numbered(cart.tables).map(({ entry, key }) => (
            <TicketOrTable key={key} type="table" name={entry.type} quantity={entry.num} />
          ))}
        </ApprovalModalSection>
        <ApprovalModalSection header="Checkout Responses">
          <View style={styles.answers}>
            {numbered(files).map(({ entry, key }) => (
              <CustomCheckoutFieldResponse.File key={key} qa={entry} {...ids} />
            ))}
            {numbered(texts).map(({ entry, key }) => (
              <CustomCheckoutFieldResponse key={key} qa={entry} />
            ))}
          </View>
        </ApprovalModalSection>
      </BottomSheetScrollView>
      <View style={[styles.footer, { marginBottom }]}>
        <ApproveDenyGroup items={decisions} onPress={decide} />
      </View>
    </LegacyBottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.backgroundDark },
  content: { paddingHorizontal: Spacing.XL, paddingBottom: Spacing.XXL },
  answers: { gap: Spacing['3XL'] },
  footer: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
});
