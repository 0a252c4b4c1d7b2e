import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { HandPlatter, Ticket } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useTabBarOverlap } from '@/ui/foundation/layout/TabBarSettings';
import { LegacyBottomSheet } from '@/ui/foundation/sheets/LegacyBottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { AccountCard } from '../AccountCard';
import { ApproveDenyGroup } from '../approvals/ApproveDenyGroup';
import {
  type ApprovalStatus,
  type PendingApprovalOrder,
  useUpdatePendingApproval,
  withApproveDenyWarning,
} from '../approvals/approvalCalls';
import { CustomCheckoutFieldResponse } from './CustomCheckoutFieldResponse';

const decisions = [
  { title: 'Approve', action: 'approved' as const, mixpanelEvent: 'Mobile-  Approve Guest Modal-  Approvals' },
  { title: 'Deny', action: 'denied' as const, mixpanelEvent: 'Mobile-  Deny Guest Modal-  Approvals' },
];
const confirmations = {
  approved: 'Mobile-  Confirm Approve Guest Modal-  Approvals',
  denied: 'Mobile-  Confirm Deny Guest Modal-  Approvals',
};

/** Entries by their place: an organizer may ask the same question twice. */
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

const ApprovalModalSection = ({ header, first, children }: PropsWithChildren<{ header: string; first?: boolean }>) => (
  <View style={[styles.section, first && styles.first]}>
    <Paragraph role="heading" variants="small">
      {header}
    </Paragraph>
    {children}
  </View>
);

function TicketOrTable({ type, name, quantity }: { type: 'ticket' | 'table'; name: string; quantity: number }) {
  const Picture = type === 'ticket' ? Ticket : HandPlatter;
  return (
    <View style={styles.ticket}>
      <Picture size={normalize(20)} color={Colors.primary} />
      <Paragraph variants={['primary', 'small']} style={styles.ticketName}>
        {name} {quantity > 1 && `(x${quantity})`}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.backgroundDark },
  content: { paddingHorizontal: Spacing.XL, paddingBottom: Spacing.XXL },
  section: { gap: Spacing.XL, paddingVertical: Spacing.XL, borderBottomWidth: 1, borderColor: Colors.borderDark },
  first: { marginTop: Spacing.XL, borderTopWidth: 1 },
  ticket: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  ticketName: { flex: 1 },
  answers: { gap: Spacing['3XL'] },
  footer: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
});
