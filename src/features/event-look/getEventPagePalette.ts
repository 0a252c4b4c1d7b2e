import { DEFAULT_ACCENT_COLOR } from '@/domain/events/eventDefaults';
import { adjustForContrastBehindText, getFormat, luminance, setLightness } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EventLook } from '@/ui/foundation/tokens/eventLook';

export type EventPagePalette = ReturnType<typeof getEventPagePalette>;

/** An accent that can be drawn: links and old events carry texts that are no colour. */
export const readAccentColor = (accentColor?: string | null) =>
  accentColor && getFormat(accentColor) ? accentColor : DEFAULT_ACCENT_COLOR;

/** The colours of one event's screens. Throws for an accent that is no colour. */
export function getEventPagePalette({ lightMode, accentColor }: { lightMode: boolean; accentColor: string }) {
  const accent = adjustForContrastBehindText(accentColor, lightMode ? '#000000' : '#ffffff');
  const contrasting = luminance(accent) > 0.5 ? Colors.black : Colors.white;
  const onAccent = lightMode ? Colors.black : Colors.white;
  const active = lightMode ? contrasting : accent;
  const blurTint: 'light' | 'dark' = lightMode ? 'light' : 'dark';

  return {
    ...EventLook[blurTint],
    lightMode,
    blurTint,
    accentColor: accent,
    primary: accent,
    contrastingColor: contrasting,
    iconColor: contrasting,
    backgroundSecondary: lightMode ? setLightness(accent, 80) : setLightness(Colors.black, 5),
    button: {
      backgroundDisabled: lightMode ? Colors.systemGray : Colors.backgroundLight,
      backgroundActive: lightMode ? accent : Colors.backgroundBlack,
      backgroundActivePrimary: accent,
      textDisabled: lightMode ? Colors.systemGray2 : Colors.systemGray,
      textActive: active,
      textActivePrimary: onAccent,
      iconDisabled: Colors.greyLight,
      iconActive: active,
      iconActivePrimary: onAccent,
      iconActiveSecondary: lightMode ? Colors.white : Colors.black,
    },
  };
}
