import { type ImageStyle, View, type ViewProps } from 'react-native';

// A browser would blur what lies behind the view anew for each frame of a swipe. The picture itself is blurred once.

export const PictureBlur = ({ intensity, style, ...view }: ViewProps & { intensity: number }) => (
  <View {...view} style={[style, { backgroundColor: `rgba(255, 255, 255, ${intensity * 0.003})` }]} />
);

export const underPictureBlur = { filter: 'saturate(180%) blur(8px)' } as ImageStyle;
