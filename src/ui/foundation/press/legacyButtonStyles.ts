import type { TextStyle, ViewStyle } from 'react-native';
import { HeaderFonts } from '../text/headerStyles';
import { Colors } from '../tokens/colors';
import { normalize, Spacing } from '../tokens/measures';

export const DEFAULT_BUTTON_BORDER_RADIUS = 10;

export const DefaultButtonStyle: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: Spacing.S,
  paddingVertical: Spacing.L + 2,
  paddingHorizontal: Spacing.XL,
  backgroundColor: Colors.white,
  borderColor: 'transparent',
  borderWidth: normalize(1),
  borderRadius: DEFAULT_BUTTON_BORDER_RADIUS,
};

export const DefaultButtonTextStyle: TextStyle = {
  color: Colors.backgroundBlack,
  fontSize: normalize(13),
  fontFamily: HeaderFonts.regular,
};

export const ButtonStyles = {
  gold: { backgroundColor: Colors.primary, borderColor: Colors.opacityZero },
  red: { backgroundColor: Colors.tertiary, borderColor: Colors.borderDark },
  blue: { backgroundColor: Colors.backgroundSkyBlue, borderColor: Colors.borderDark },
  dark: { backgroundColor: Colors.backgroundDark },
  outline: { backgroundColor: 'transparent', borderColor: Colors.white, borderWidth: 0.5 },
  light: { backgroundColor: Colors.backgroundMediumDark },
  white: { backgroundColor: Colors.white },
  disabled: { backgroundColor: Colors.backgroundMediumDark },
  grey: { backgroundColor: Colors.greyLight },
  success: { backgroundColor: Colors.success, borderColor: Colors.success, borderWidth: normalize(1) },
  noShadow: { boxShadow: 'none', elevation: 0 },
  transparent: { backgroundColor: 'transparent' },
} satisfies Record<string, ViewStyle>;

export type LegacyButtonVariant = keyof typeof ButtonStyles;

const onLight = { color: Colors.backgroundBlack };
const onDark = { color: Colors.white };

export const ButtonTextStyles: Record<LegacyButtonVariant, TextStyle> = {
  gold: onLight,
  red: onDark,
  blue: onLight,
  dark: onDark,
  outline: onDark,
  light: onDark,
  white: onLight,
  disabled: { color: Colors.grey },
  grey: onLight,
  success: onLight,
  noShadow: onLight,
  transparent: onLight,
};

const forEveryVariant = <Style>(style: Style) =>
  Object.fromEntries(Object.keys(ButtonStyles).map((variant) => [variant, style])) as Record<
    LegacyButtonVariant,
    Style
  >;

export const ButtonDisabledStyles = forEveryVariant<ViewStyle>(ButtonStyles.disabled);
export const ButtonDisabledTextStyles = forEveryVariant<TextStyle>(ButtonTextStyles.disabled);

export const getButtonStyles = (variant?: LegacyButtonVariant, inactive = false): [ViewStyle, ViewStyle] => [
  DefaultButtonStyle,
  inactive ? ButtonDisabledStyles[variant ?? 'disabled'] : variant ? ButtonStyles[variant] : {},
];

export const getButtonTextStyles = (variant?: LegacyButtonVariant, inactive = false): [TextStyle, TextStyle] => [
  DefaultButtonTextStyle,
  inactive ? ButtonDisabledTextStyles[variant ?? 'disabled'] : variant ? ButtonTextStyles[variant] : onLight,
];
