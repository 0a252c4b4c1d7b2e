import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { useRadioButtonAnimation } from '@/ui/controls/choice/useRadioButtonAnimation';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { EDITOR_RADIO } from '@/ui/foundation/tokens/eventLook';
import { normalize } from '@/ui/foundation/tokens/measures';

interface Props {
  selected: boolean;
  titleNode: ReactNode;
  descriptionNode?: ReactNode;
  onPress?: () => void;
}

const BULLET = normalize(16);
const GAP = 12;

export function InlineRadioRow({ selected, titleNode, descriptionNode, onPress }: Props) {
  const { center, rim, dot } = EDITOR_RADIO[useEventVisualsContext().palette.blurTint];
  const bullet = useRadioButtonAnimation({
    selected,
    size: BULLET,
    centerColor: [center, center],
    borderColor: [rim, rim],
  });

  const press = () => {
    Keyboard.dismiss();
    haptic('light');
    onPress?.();
  };
  return (
    <Pressable role="radio" aria-checked={selected} onPress={press} style={styles.row}>
      <View style={styles.heading}>
        <Animated.View style={[styles.bullet, bullet]}>
          {selected && <View style={[styles.dot, { backgroundColor: dot }]} />}
        </Animated.View>
        <View style={styles.title}>{titleNode}</View>
      </View>
      {!!descriptionNode && <View style={styles.description}>{descriptionNode}</View>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', gap: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  bullet: { alignItems: 'center', justifyContent: 'center' },
  dot: { width: BULLET / 2, height: BULLET / 2, borderRadius: BULLET / 4 },
  title: { flex: 1 },
  description: { marginLeft: BULLET + GAP },
});
