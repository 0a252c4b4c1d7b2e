import { BlurView } from 'expo-blur';
import type { ImageStyle, ViewProps } from 'react-native';

/** A blur view over a picture that moves along with it. The picture gets the style `underPictureBlur`. */
export const PictureBlur = (view: ViewProps & { intensity: number }) => <BlurView {...view} />;

export const underPictureBlur: ImageStyle = {};
