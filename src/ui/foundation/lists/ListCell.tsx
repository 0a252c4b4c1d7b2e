import { type Ref, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * The frame of a recycled row. A browser reports a row's size late, to the listener that the row had before. If the
 * list has become shorter since, it throws at that row's index. So the size goes to the row's present listener.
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
