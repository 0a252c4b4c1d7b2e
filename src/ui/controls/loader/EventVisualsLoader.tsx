import { View } from 'react-native';
import { VexoLoader } from '@/ui/foundation/icons/VexoLoader';

/** Fills the screen while its content loads. */
export const EventVisualsLoader = () => (
  <View className="flex-1 items-center justify-center">
    <VexoLoader />
  </View>
);
