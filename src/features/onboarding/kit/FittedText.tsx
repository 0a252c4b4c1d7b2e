import { StyleSheet, View } from 'react-native';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { Text, type TextProps } from '@/ui/foundation/text/Text';

/** One line, shrunk until it fits. It measures itself, since `adjustsFontSizeToFit` does nothing in a browser. */
export function FittedText({ isCentered = false, style, ...text }: TextProps & { isCentered?: boolean }) {
  const room = useComponentSize();
  const line = useComponentSize();
  const scale = room.size && line.size?.width ? Math.min(1, room.size.width / line.size.width) : undefined;
  const alignItems = isCentered ? 'center' : 'flex-start';

  return (
    <View onLayout={room.onLayout} style={[styles.room, { alignItems }]}>
      <View style={[styles.endless, { alignItems }]}>
        <Text
          {...text}
          allowFontScaling={false}
          onLayout={line.onLayout}
          style={[
            style,
            scale ? { transform: [{ scale }], transformOrigin: isCentered ? 'center' : 'left' } : styles.unmeasured,
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch', overflow: 'hidden' },
  endless: { width: 2000 },
  unmeasured: { opacity: 0 },
});
