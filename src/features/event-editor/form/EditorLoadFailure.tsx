import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/ui/controls/header/BackButton';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/layout/LoadFailure';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** An editor has neither header nor tab bar, so its failure brings a way back. */
export function EditorLoadFailure(failure: LoadFailureProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1 }}>
      <LoadFailure {...failure} />
      <View style={{ position: 'absolute', top: top + Spacing.XL, left: Spacing.XL }}>
        <BackButton />
      </View>
    </View>
  );
}
