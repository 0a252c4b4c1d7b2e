/*
 * Draws one pending request as a row: a selection box, a card with the guest and what was asked
 * for, and buttons to approve or deny. It holds no state and reports to the list, with the id for
 * ticking and deciding and the whole order for opening the sheet. While any request is ticked, the
 * buttons of every row are grey and disabled.
 */
import { StyleSheet, View } from 'react-native';
import { fullName } from '@/domain/accounts/fullName';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { pluralize } from '@/domain/text';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { ChangeGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { ApprovalStatus, PendingApprovalOrder } from './approvalCalls';
import { PendingApprovalSelection } from './PendingApprovalSelection';

/**
 * Tickets of 2 and 1 with no tables give one part that counts 3 tickets; a table adds a second
 * part after a comma.
 */
function summarize({ tickets, tables }: PendingApprovalOrder['cart']) {
  const part = (word: string, lines: { num: number }[]) => {
    // Each line carries its own quantity, so quantities are summed instead of counting lines.
    const count = lines.reduce((sum, { num }) => sum + num, 0);
    // A count of 0 gives an empty list, which the spread drops, so no "0" part and no stray comma
    // appear.
    return count ? [`${count} ${pluralize(word, count)}`] : [];
  };
  return [...part('Ticket', tickets), ...part('Table', tables)].join(', ');
}

interface Props {
  pendingApproval: PendingApprovalOrder;
  /** Which row of the list it is. */
  place: number;
  /**
   * Gets the whole order, because the sheet is opened from it without another lookup.
   */
  onPress: (order: PendingApprovalOrder) => void;
  /**
   * Only reports the wish; the list asks for confirmation before anything is sent.
   */
  onChangeStatus: (orderId: string, status: ApprovalStatus) => void;
  onToggleBatch: (orderId: string) => void;
  isSelected: boolean;
  /** The bar below the list takes the decision while any request is selected. */
  isAnySelected: boolean;
}

/**
 * The place serves only the guard over the two buttons. Its meaning joins place and id, so it
 * changes when this request moves to another row as well as when another request takes the row.
 */
export function PendingApproval({
  pendingApproval,
  place,
  onPress,
  onChangeStatus,
  onToggleBatch,
  isSelected,
  isAnySelected,
}: Props) {
  const { _id, account, cart } = pendingApproval;
  // Also goes into the labels of the box and both buttons, which tells the rows apart for screen
  // readers and for the tests.
  const name = fullName(account);

  return (
    <View style={styles.row}>
      <PendingApprovalSelection label={`Select ${name}`} isSelected={isSelected} onPress={() => onToggleBatch(_id)} />
      <View style={styles.card}>
        <PressableScaled
          mixpanelParams={{ eventName: 'Mobile-  Attendee Click Inline-  Approvals' }}
          onPress={() => onPress(pendingApproval)}
          style={styles.fill}
        >
          <View style={styles.guest}>
            <AccountAvi dimensions={44} aviUri={account.avi || DEFAULT_ACCOUNT_AVI} />
            <View style={styles.fill}>
              <Header variants={['h5']} numberOfLines={2}>
                {name}
              </Header>
              <Paragraph variants={['small', 'whiteWithOpacity']}>{summarize(cart)}</Paragraph>
            </View>
          </View>
        </PressableScaled>
        <View style={styles.decisions}>
          <IconButton
            variant="check"
            size={30}
            aria-label={`Approve ${name}`}
            color={isAnySelected ? Colors.grey : Colors.success}
            disabled={isAnySelected}
            mixpanelParams={{ eventName: 'Mobile-  Approve Guest Inline-  Approvals' }}
            onPress={() => onChangeStatus(_id, 'approved')}
          />
          <IconButton
            variant="x-circle"
            size={30}
            aria-label={`Deny ${name}`}
            color={isAnySelected ? Colors.grey : Colors.tertiary}
            disabled={isAnySelected}
            mixpanelParams={{ eventName: 'Mobile-  Deny Guest Inline-  Approvals' }}
            onPress={() => onChangeStatus(_id, 'denied')}
          />
          {/* A colleague's decision moves the next guest under the finger. */}
          <ChangeGuard meaning={`${place} ${_id}`} />
        </View>
      </View>
    </View>
  );
}

/**
 * The card and the guest's part take the space that is left, while the decisions keep a fixed
 * width, so the buttons line up from row to row however long a name is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', borderRadius: 6, backgroundColor: GlobalColors.item },
  fill: { flex: 1 },
  guest: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, padding: Spacing.M, paddingRight: 0 },
  decisions: { width: 100, flexDirection: 'row', justifyContent: 'center', gap: Spacing.XL },
});
