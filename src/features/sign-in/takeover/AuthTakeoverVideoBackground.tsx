import { useIsFocused } from 'expo-router';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useCachedVideo } from '@/ui/foundation/media/useCachedVideo';
import { VexoVideo } from '@/ui/foundation/media/VexoVideo';
import { Colors } from '@/ui/foundation/tokens/colors';

const welcome = require('../../../../assets/welcome/welcome.mp4');

export function AuthTakeoverVideoBackground() {
  const isFocused = useIsFocused();
  const { cachedUri, isLoading } = useCachedVideo(welcome);
  return (
    <View aria-hidden style={styles.background}>
      <VexoVideo
        source={cachedUri ? { uri: cachedUri } : welcome}
        shouldPlay={isFocused}
        isLooping
        isMuted
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <ActivityIndicator size="small" color={Colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
