import { Dimensions, PixelRatio } from 'react-native';

const DESIGN_WIDTH = 390;

// A small phone draws a little smaller, a large one a little larger; a tablet doesn't swell.
const { width, height } = Dimensions.get('window');
const scale = Math.min(Math.max(Math.min(width, height) / DESIGN_WIDTH, 0.9), 1.1);

/** Turns design pixels into the pixels to use on this device. Pass a measure through it once. */
export const normalize = (size: number) => PixelRatio.roundToNearestPixel(size * scale);
