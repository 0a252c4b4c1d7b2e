import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/ui/controls/header/BackButton';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { EventVisualsLoader } from '@/ui/foundation/loading/VexoLoader';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Stands in for an editor that loads or has failed to. It brings a way back, as there is no header or tab bar. */
export function EditorPlaceholder({ failure }: { failure?: LoadFailureProps }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1 }}>
      {failure ? <LoadFailure {...failure} /> : <EventVisualsLoader />}
      <View style={{ position: 'absolute', top: top + Spacing.XL, left: Spacing.XL }}>
        <BackButton />
      </View>
    </View>
  );
}
