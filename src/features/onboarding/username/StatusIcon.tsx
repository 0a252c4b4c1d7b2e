import { CircleCheck, CircleX, LoaderCircle } from 'lucide-react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { HandleStatus } from './useHandleStatus';

const SIZE = 22;

export const StatusIcon = ({ status }: { status: HandleStatus }) => (
  <View style={{ width: SIZE, height: SIZE }}>
    {status === 'loading' && <Spinner />}
    {status === 'error' && <CircleX size={SIZE} color={Colors.red} />}
    {status === 'success' && <CircleCheck size={SIZE} color={Colors.white} />}
  </View>
);

function Spinner() {
  const angle = useSharedValue(0);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  useEffect(() => {
    angle.set(withRepeat(withTiming(360, { duration: 1000, easing: Easing.linear }), -1));
  }, [angle]);

  return (
    <Animated.View aria-label="Checking" style={turning}>
      <LoaderCircle size={SIZE} color={Colors.white} />
    </Animated.View>
  );
}
