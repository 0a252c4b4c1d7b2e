/*
 * Lays buttons out as one joined row by cloning each child with an equal share of the width and
 * squared inner corners. Children that are not elements pass through unchanged.
 */
import { Children, cloneElement, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Buttons of equal width in a row, square where they meet. */
export function ButtonGroup({ children, style, ...view }: ViewProps) {
  // Of three buttons the middle one is squared on both sides, the outer two only where they meet
  // it. The squared corners come after the child's own style, so they win over a radius set there.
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

ButtonGroup.Button = LegacyButton;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.S },
  share: { flex: 1 },
  squareLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  squareRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
