/*
 * Offers approving and denying as two joined buttons and reports the chosen action to the caller.
 * ApproveDenyGroup turns its items into buttons, and ButtonGroup then clones each one to share the
 * width and to square the corners that touch. Nothing is decided here: asking for confirmation and
 * sending are up to onPress.
 */
import { CircleCheck, CircleX } from 'lucide-react-native';
import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import type { ApprovalStatus } from './approvalCalls';

/**
 * Keyed by the action, so each status an item can carry needs an icon here.
 */
const icons = {
  approved: <CircleCheck size={IconSizing.L} color={Colors.success} />,
  denied: <CircleX size={IconSizing.L} color={Colors.error} />,
};

interface Props {
  /**
   * The action also serves as the React key, so a group may hold each action only once.
   */
  items: { title: string; action: ApprovalStatus; mixpanelEvent: string }[];
  onPress: (action: ApprovalStatus) => void;
  disabled?: boolean;
}

export const ApproveDenyGroup = ({ items, onPress, disabled }: Props) => (
  <ButtonGroup>
    {items.map(({ title, action, mixpanelEvent }) => (
      <ButtonGroup.Button
        key={action}
        variant="light"
        icon={icons[action]}
        disabled={disabled}
        mixpanelParams={{ eventName: mixpanelEvent }}
        onPress={() => onPress(action)}
        style={{ paddingHorizontal: Spacing.XS }}
      >
        {title}
      </ButtonGroup.Button>
    ))}
  </ButtonGroup>
);

/** Buttons of equal width in a row, square where they meet. */
function ButtonGroup({ children, style, ...view }: ViewProps) {
  // With two buttons last is 1: the first is squared on its right, the second on its left. A lone
  // button keeps all its corners.
  const last = Children.count(children) - 1;
  return (
    <View {...view} style={[styles.row, style]}>
      {Children.map(children, (child, index) =>
        isValidElement<LegacyButtonProps>(child)
          ? cloneElement(child, {
              pressableStyle: styles.share,
              style: [child.props.style, index > 0 && styles.squareLeft, index < last && styles.squareRight],
            })
          : child,
      )}
    </View>
  );
}

// Set when the module loads, before ApproveDenyGroup can render and read it.
ButtonGroup.Button = LegacyButton;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.S },
  share: { flex: 1 },
  squareLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  squareRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
