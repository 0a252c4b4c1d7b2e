import { Image, Moon, Palette, Sun, Type, Video } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { getFormat } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { useUpdateEventVisualTheme } from '../useUpdateEventVisualTheme';
import { ThemePickerEnabledComponent } from './ThemePickerModal';

/** A flyer's colours by their names. Old events hold other things here too. */
export type FlyerPalette = Record<string, unknown> | null;

interface VideoState {
  isVideoProcessing: boolean;
  videoThumbnailUrl?: string | null;
}

interface Props extends VideoState {
  control: EventVisualsControl;
  flyerPalette?: FlyerPalette;
  onPressImagePicker: () => void;
  onPressVideoPicker: () => void;
  onPressFontPicker: () => void;
}

const ICON = 20;

const colorsOf = (palette?: FlyerPalette) => [
  ...new Set(
    Object.values(palette ?? {}).filter((value): value is string => typeof value === 'string' && !!getFormat(value)),
  ),
];

/** Opens the sheets that change how the page looks. */
export function EventVisualsThemeToolbar({
  control,
  flyerPalette,
  onPressImagePicker,
  onPressVideoPicker,
  onPressFontPicker,
  ...video
}: Props) {
  const { palette } = useEventVisualsContext();
  const { showToast } = useToast();
  const { value: hasVideoFlyers } = useFeatureGate({ featureFlagKey: FeatureFlag.EVENT_VIDEO_FLYER });
  const { updateAccentColorAndLightMode } = useUpdateEventVisualTheme({ control });

  const icon = { size: ICON, color: palette.invertedTextColor };
  const separator = <View style={[styles.separator, { backgroundColor: palette.button.iconActiveSecondary }]} />;
  const askToWait = () =>
    showToast({ type: 'info', title: 'Your video is processing', subtitle: 'This may take a minute' });

  return (
    <EventVisualsInputBorder style={styles.bar}>
      <EventVisualsThemeToolbarItem name="Flyer" icon={<Image {...icon} />} onPress={onPressImagePicker} />
      {hasVideoFlyers && (
        <>
          {separator}
          <EventVisualsThemeToolbarItem
            name="Video"
            icon={<VideoIcon {...video} color={icon.color} />}
            onPress={video.isVideoProcessing ? askToWait : onPressVideoPicker}
          />
        </>
      )}
      {separator}
      <EventVisualsThemeToolbarItem name="Font" icon={<Type {...icon} />} onPress={onPressFontPicker} />
      {separator}
      <ThemePickerEnabledComponent
        startingColor={palette.accentColor}
        startingLightMode={palette.lightMode}
        swatches={colorsOf(flyerPalette)}
        onChoose={updateAccentColorAndLightMode}
        component={({ color, lightMode, openColorPicker }) => (
          <EventVisualsThemeToolbarItem
            name="Theme"
            onPress={openColorPicker}
            icon={
              <>
                <Palette size={ICON} color={color} />
                <View style={[styles.divider, { backgroundColor: icon.color }]} />
                {lightMode ? <Sun {...icon} /> : <Moon {...icon} />}
              </>
            }
          />
        )}
      />
    </EventVisualsInputBorder>
  );
}

function VideoIcon({ isVideoProcessing, videoThumbnailUrl, color }: VideoState & { color: string }) {
  if (isVideoProcessing) return <ActivityIndicator size="small" color={color} />;
  if (!videoThumbnailUrl) return <Video size={ICON} color={color} />;
  return <VexoImage source={{ uri: videoThumbnailUrl }} contentFit="cover" style={styles.thumbnail} />;
}

function EventVisualsThemeToolbarItem({ name, icon, onPress }: { name: string; icon: ReactNode; onPress: () => void }) {
  const { palette } = useEventVisualsContext();
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <PressableScaled aria-label={name} onPress={press} style={styles.cell} animatedViewProps={{ style: styles.item }}>
      <Paragraph variants={['small', 'semibold']} allowFontScaling={false} style={{ color: palette.invertedTextColor }}>
        {name}
      </Paragraph>
      <View style={styles.icons}>{icon}</View>
    </PressableScaled>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 0, alignItems: 'stretch' },
  separator: { width: 1 },
  cell: { flex: 1 },
  item: { alignItems: 'center', gap: Spacing.S, paddingVertical: Spacing.M },
  icons: { height: ICON, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  divider: { width: StyleSheet.hairlineWidth, height: ICON - 4, opacity: 0.5 },
  thumbnail: { width: ICON, height: ICON, borderWidth: 1, borderColor: Colors.white, borderRadius: BorderRadius.XS },
});
