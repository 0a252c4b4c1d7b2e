import { useWindowDimensions } from 'react-native';
import { MAX_FONT_SCALE } from '../tokens/measures';

/** By how much the system enlarges our texts: for a box whose height is set before its text is measured. */
export const useTextScale = () => Math.min(Math.max(useWindowDimensions().fontScale, 1), MAX_FONT_SCALE);
