import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { Action, ActionMinimal, type ActionProps, type ActionSheetItem } from './Action';

interface Props {
  actions: ActionSheetItem[];
  wrapperStyles?: StyleProp<ViewStyle>;
}

/** What can be done with something, one row each. */
export const ActionSheet = ({ actions, wrapperStyles }: Props) => (
  <View style={[styles.column, wrapperStyles]}>
    {draw(actions, (action) => (
      <Action {...action} />
    ))}
  </View>
);

/** The rows as one panel. */
ActionSheet.Connected = function ConnectedActionSheet({ actions, wrapperStyles }: Props) {
  return (
    <View style={[styles.panel, wrapperStyles]}>
      {draw(actions, (action, isFirst) => (
        <>
          {!isFirst && (
            <SeparatorLine direction="horizontal" thickness={0.5} color={Colors.backgroundMedium} margin={0} />
          )}
          <Action {...action} wrapperStyles={styles.joined} />
        </>
      ))}
    </View>
  );
};

/** Side by side, for a few short ones. */
ActionSheet.Minimal = function MinimalActionSheet({ actions }: { actions: ActionSheetItem[] }) {
  return (
    <View style={styles.row}>
      {draw(actions, (action) => (
        <ActionMinimal {...action} />
      ))}
    </View>
  );
};

const draw = (actions: ActionSheetItem[], drawOne: (action: ActionProps, isFirst: boolean) => ReactNode) =>
  actions
    .filter(({ isVisible }) => isVisible)
    .map(({ key, ...action }, index) => <Fragment key={key}>{drawOne(action, index === 0)}</Fragment>);

const styles = StyleSheet.create({
  column: { width: '100%', gap: 2 },
  row: { flexDirection: 'row', gap: 2, overflow: 'hidden', borderRadius: BorderRadius.L },
  joined: { borderRadius: 0, backgroundColor: 'transparent' },
  panel: { width: '100%', overflow: 'hidden', borderRadius: BorderRadius.L, backgroundColor: Colors.backgroundDark },
});
