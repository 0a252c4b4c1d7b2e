import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { EdgeFadeProps } from './edgeFadeProps';

const colors = ['transparent', 'black', 'black', 'transparent'] as const;

/** Shows its children whole in the middle and fades them out towards two opposite edges. */
export function EdgeFade({ axis, stops, style, children }: EdgeFadeProps) {
  const end = axis === 'vertical' ? { x: 0, y: 1 } : { x: 1, y: 0 };
  return (
    <MaskedView
      style={style}
      maskElement={
        <LinearGradient
          colors={colors}
          locations={stops}
          start={{ x: 0, y: 0 }}
          end={end}
          style={StyleSheet.absoluteFill}
        />
      }
    >
      {children}
    </MaskedView>
  );
}
