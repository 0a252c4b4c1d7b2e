import { type ReactNode, type Ref, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
import { type Insets, type LayoutChangeEvent, Pressable as Plain, type PressableProps, type View } from 'react-native';
import { TOUCH_SIZE } from '../tokens/measures';
import { oncePerTap } from './countsAsPress';

const missingOnEachSide = (length: number) => (length ? Math.max(Math.ceil((TOUCH_SIZE - length) / 2), 0) : 0);

function widen(hitSlop: PressableProps['hitSlop'], x: number, y: number): Insets {
  const on = (side: keyof Insets) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  return {
    top: Math.max(on('top'), y),
    bottom: Math.max(on('bottom'), y),
    left: Math.max(on('left'), x),
    right: Math.max(on('right'), x),
  };
}

/**
 * The toolkit's pressable. A control, which is whatever has a role, takes touches over a finger's size however small it
 * is drawn, and no further: a fixed `hitSlop` would take presses from its neighbours.
 */
export function Pressable({ hitSlop, onLayout, onPress, ...given }: PressableProps & { ref?: Ref<View> }): ReactNode {
  // Two numbers, because React would draw again for a new object, even where nothing is missing.
  const [x, setX] = useState(0);
  const [y, setY] = useState(0);
  const pressable = { ...given, onPress: oncePerTap(onPress) };
  if (!pressable.role) return <Plain {...pressable} hitSlop={hitSlop} onLayout={onLayout} />;

  const measure = (event: LayoutChangeEvent) => {
    setX(missingOnEachSide(event.nativeEvent.layout.width));
    setY(missingOnEachSide(event.nativeEvent.layout.height));
    onLayout?.(event);
  };
  return <Plain {...pressable} hitSlop={pressable.disabled ? 0 : widen(hitSlop, x, y)} onLayout={measure} />;
}
