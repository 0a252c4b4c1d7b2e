import type { ComponentType, PropsWithChildren } from 'react';
import { type PressableProps, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ScopedTheme } from '../tokens/ThemeProvider';
import type { ThemeMode } from '../tokens/theme';
import { useReaderLayer } from './readerLayers';

type Props = PropsWithChildren<{
  /** The theme of the control that opens the panel, which a portal doesn't know. */
  theme: ThemeMode;
  /** The primitive's own overlay, which closes the panel at a press beside it. */
  Overlay: ComponentType<Pick<PressableProps, 'style' | 'tabIndex'>>;
}>;

/** What a small panel in a portal stands in. It fades in and out. */
export const PanelLayer = ({ theme, Overlay, children }: Props) => (
  <ScopedTheme theme={theme}>
    <Animated.View
      {...useReaderLayer()}
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      style={StyleSheet.absoluteFill}
    >
      <Overlay tabIndex={-1} style={StyleSheet.absoluteFill} />
      {children}
    </Animated.View>
  </ScopedTheme>
);
