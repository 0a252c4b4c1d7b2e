import { type Ref, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * The frame of a recycled row. A browser tells a row's size a moment late, to the listener of that time, and the list
 * throws if it has lost rows since and hears of one beyond its end. So the size goes to the row's present listener.
 */
export function ListCell({ index: _, onLayout, ...view }: ViewProps & { ref?: Ref<View>; index: number }) {
  const listener = useRef(onLayout);
  useLayoutEffect(() => {
    listener.current = onLayout;
    return () => {
      listener.current = undefined;
    };
  }, [onLayout]);
  return <View {...view} onLayout={(event) => listener.current?.(event)} />;
}
