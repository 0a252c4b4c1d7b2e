import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const TURN_MS = 500;

/** Two faces on top of each other, of which one shows. They take no height: wrap them in a view that has one. */
export function FlipContainer({ isFlipped, Front, Back }: { isFlipped: boolean; Front: ReactNode; Back: ReactNode }) {
  const spin = useSharedValue(0);
  useEffect(() => {
    spin.set(withTiming(isFlipped ? 1 : 0, { duration: TURN_MS }));
  }, [isFlipped, spin]);

  return (
    <>
      <FlippableView spin={spin} restsAt={0} isShown={!isFlipped}>
        {Front}
      </FlippableView>
      <FlippableView spin={spin} restsAt={180} isShown={isFlipped}>
        {Back}
      </FlippableView>
    </>
  );
}

interface FlippableViewProps {
  spin: SharedValue<number>;
  restsAt: number;
  isShown: boolean;
  children: ReactNode;
}

function FlippableView({ spin, restsAt, isShown, children }: FlippableViewProps) {
  const turned = useAnimatedStyle(() => ({ transform: [{ rotateY: `${restsAt + 180 * spin.get()}deg` }] }));
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.face, { pointerEvents: isShown ? 'auto' : 'none' }, turned]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ face: { position: 'absolute', width: '100%', backfaceVisibility: 'hidden' } });
