import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useComponentSize } from '../layout/useComponentSize';

/** One line of text, shrunk until it fits. It measures itself, since `adjustsFontSizeToFit` does nothing in a browser. */
export function ShrinkToFit({ isCentered = false, children }: PropsWithChildren<{ isCentered?: boolean }>) {
  const room = useComponentSize();
  const line = useComponentSize();
  const scale = room.size?.width && line.size?.width ? Math.min(1, room.size.width / line.size.width) : 1;
  const alignItems = isCentered ? 'center' : 'flex-start';

  return (
    <View onLayout={room.onLayout} style={[styles.room, { alignItems }]}>
      <View style={[styles.endless, { alignItems }]}>
        <View
          onLayout={line.onLayout}
          style={{ transform: [{ scale }], transformOrigin: isCentered ? 'center' : 'left' }}
        >
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch', overflow: 'hidden' },
  endless: { width: 2000 },
});
