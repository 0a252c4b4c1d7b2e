/*
 * Shows a bar at the bottom of the pending list while at least one request is selected, with
 * buttons that approve or deny the whole selection. It gets only the numbers; the caller knows the
 * ids and acts on the status that onFooterAction hands over.
 */
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { useTabBarOverlap } from '@/ui/foundation/layout/TabBarSettings';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ApproveDenyGroup } from './ApproveDenyGroup';
import type { ApprovalStatus } from './approvalCalls';

type Props = { onFooterAction: (status: ApprovalStatus) => void; totalLength: number; selectedLength: number };

/** Decides all chosen requests together. */
export function ApproveGuestFooter({ onFooterAction, totalLength, selectedLength }: Props) {
  // The hook has to run before the early return, so that the order of hooks stays the same in each
  // render.
  const bottom = useTabBarOverlap();
  if (selectedLength === 0) return null;

  // The total counts all pending requests, not just those the search shows: 3 of 3 reads "all", 1
  // of 3 reads "1 of 3".
  const count = selectedLength === totalLength ? 'all' : `${selectedLength} of ${totalLength}`;
  return (
    <Animated.View entering={FadeInDown} exiting={onLeaving(FadeOutDown)} style={[styles.bar, { bottom }]}>
      <ApproveDenyGroup
        items={[
          { title: `Approve ${count}`, action: 'approved', mixpanelEvent: 'Mobile-  Approve All-  Approvals' },
          { title: `Deny ${count}`, action: 'denied', mixpanelEvent: 'Mobile-  Deny All-  Approvals' },
        ]}
        onPress={onFooterAction}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    backgroundColor: GlobalColors.background,
  },
});
