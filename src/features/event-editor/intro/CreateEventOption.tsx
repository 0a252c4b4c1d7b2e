/*
 * Draws one large option card, an icon above a label, that reports a press and carries its own
 * telemetry event. It keeps no state, and the caller decides through isDisabled when it can be
 * pressed.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  label: string;
  icon: LucideIcon;
  onPress: () => void;
  mixPanelEvent: MixpanelEvent;
  isDisabled: boolean;
}

/**
 * JSX needs a capital letter to render a variable as a component, hence the new name for icon.
 */
export const CreateEventOption = ({ label, icon: Illustration, onPress, mixPanelEvent, isDisabled }: Props) => (
  <PressableScaled
    onPress={onPress}
    mixpanelParams={mixPanelEvent}
    disabled={isDisabled}
    style={styles.half}
    animatedViewProps={{ style: styles.card }}
  >
    <Illustration size={75} strokeWidth={0.9} color={Colors.primary} />
    <Header variants={['h4', 'center']} allowFontScaling={false}>
      {label}
    </Header>
  </PressableScaled>
);

/**
 * The outer style shares the row's width with its neighbours, while the card style goes to the
 * animated view inside.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  card: {
    alignItems: 'center',
    gap: Spacing.L,
    paddingVertical: Spacing.XXL,
    borderRadius: 10,
    backgroundColor: Colors.backgroundMediumDark,
  },
});
