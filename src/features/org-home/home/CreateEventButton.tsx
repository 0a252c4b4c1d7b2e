import { Plus } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, IconSizing } from '@/ui/foundation/tokens/measures';

const ABOVE_THE_EDGE = 70;

/** Floats above the tab bar. */
export function CreateEventButton({ onPress }: { onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { bottom: bottom + ABOVE_THE_EDGE }]}>
      <LegacyButton
        icon={<Plus size={IconSizing.M} color={Colors.black} />}
        mixpanelParams={{ eventName: 'Mobile-  Create New Event-  Organizer Tab' }}
        onPress={onPress}
        style={styles.button}
      >
        Create Event
      </LegacyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  button: { borderRadius: BorderRadius.MAX },
});
