import { View, type ViewStyle } from 'react-native';
import type { EdgeFadeProps } from './edgeFadeProps';

/** In a browser the masked view of phones draws only its mask, so the browser masks by itself. */
export function EdgeFade({ axis, stops, style, children }: EdgeFadeProps) {
  const [start, shown, leaving, end] = stops.map((stop) => `${stop * 100}%`);
  const direction = axis === 'vertical' ? 'to bottom' : 'to right';
  const maskImage = `linear-gradient(${direction}, transparent ${start}, black ${shown}, black ${leaving}, transparent ${end})`;
  return <View style={[style, { maskImage } as ViewStyle]}>{children}</View>;
}
