/*
 * Draws one specimen for each entry of a table: a gradient with a heading on it, and a glass panel
 * laid over the right half, so that the blur shows where the two overlap. The entry's key is both
 * title and React key, and its value becomes the panel's props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { Header } from '@/ui/foundation/text/Header';
import { Gradients } from '@/ui/foundation/tokens/colors';
import { Specimen } from '../../Specimen';

/**
 * An empty object leaves the panel to its own defaults; other entries hold just the props that
 * differ.
 */
const panels: Record<string, ComponentProps<typeof VEXOBlurView.GlassMorphic>> = {
  'Dark, as it comes': {},
  'Light, as it comes': { tint: 'light' },
  'Dark 20, without a border': { intensity: 20, borderColorOpacity: 0 },
  'Intensity 0': { intensity: 0 },
};

export function Blur() {
  // The style follows the spread, so a style in the table would be overridden. A light tint turns
  // the heading's variants from ['h5'] into ['h5', 'black'].
  return Object.entries(panels).map(([name, panel]) => (
    <Specimen key={name} name={name}>
      <LinearGradient
        colors={Gradients.sharecut}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={{ borderRadius: 16, overflow: 'hidden' }}
      >
        <Header variants={['h1']}>Behind it</Header>
        <View className="absolute inset-y-2 right-2 w-1/2">
          <VEXOBlurView.GlassMorphic {...panel} style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
            <Header variants={['h5', ...(panel.tint === 'light' ? (['black'] as const) : [])]}>In front</Header>
          </VEXOBlurView.GlassMorphic>
        </View>
      </LinearGradient>
    </Specimen>
  ));
}
