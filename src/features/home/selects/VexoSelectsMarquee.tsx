import { useIsFocused } from 'expo-router';
import { View } from 'react-native';
import { VexoMarquee } from '@/ui/controls/VexoMarquee';
import { Text } from '@/ui/foundation/text/Text';

const WORDS = 'shrink-0 text-primary-foreground text-sm';

export function VexoSelectsMarquee() {
  // The marquee moves at every frame, also under another screen, where it has to stop.
  const isFocused = useIsFocused();
  const words = (
    <View className="flex-row items-center justify-center gap-3 pr-3">
      <Text className={WORDS}>Vexo Selects</Text>
      <Text className={WORDS}>℗</Text>
      <Text className={WORDS}>Curated By Us</Text>
      <Text className={WORDS}>℗</Text>
    </View>
  );
  return (
    <View aria-hidden className="min-h-6 justify-center overflow-hidden bg-white">
      {isFocused && (
        <VexoMarquee reverse speed={0.1} spacing={0} withGesture={false}>
          {words}
        </VexoMarquee>
      )}
    </View>
  );
}
