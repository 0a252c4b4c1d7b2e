import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

/** Plays a vector animation once, over the whole of its parent. What doesn't fit is cut off. */
export const LottieCover = ({ source }: { source: AnimationObject }) => (
  <LottieView source={source} autoPlay loop={false} resizeMode="cover" style={StyleSheet.absoluteFill} />
);
