import { useWindowDimensions } from 'react-native';
import { MAX_APP_WIDTH } from '../tokens/measures';

/** The part of the window that the app fills. */
export function useDimensions() {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, MAX_APP_WIDTH), height };
}
