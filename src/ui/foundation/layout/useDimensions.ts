import { useWindowDimensions } from 'react-native';

/** The size of the window. */
export function useDimensions() {
  const { width, height } = useWindowDimensions();
  return { width, height };
}
