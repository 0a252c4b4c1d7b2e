import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Measures the view that gets `onLayout`; `size` is absent until its first layout. */
export function useComponentSize(onRatio?: (widthByHeight: number) => void) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const onLayout = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    setSize({ width, height });
    onRatio?.(width / height);
  };
  return { size, onLayout };
}
