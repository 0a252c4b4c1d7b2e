import { ActivityIndicator, type ColorValue, StyleSheet, View, type ViewStyle } from 'react-native';
import { Paragraph } from '../text/Paragraph';
import { Colors } from '../tokens/colors';
import { normalize, Spacing } from '../tokens/measures';
import { type circleButtonDrawings, findDrawing } from './circleButtonDrawings';
import { PressableScaled, type PressableScaledProps } from './PressableScaled';

export type CircleButtonType = keyof typeof circleButtonDrawings | 'loading';

interface CircleButtonBodyProps {
  type: CircleButtonType;
  iconColor?: ColorValue;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  /** Diameter. */
  size?: number;
  style?: ViewStyle;
  label?: string;
}

const DEFAULT_SIZE = normalize(40);

export function getCircleButtonSvg(type: CircleButtonType, color: ColorValue, iconSize = DEFAULT_SIZE / 2) {
  if (type === 'loading') return <ActivityIndicator size={iconSize} color={color} />;
  const drawing = findDrawing(type);
  if (!drawing) return null;
  const { icon: Icon, isFilled } = drawing;
  return (
    <Icon
      size={iconSize}
      color={color as string}
      fill={isFilled ? (color as string) : 'none'}
      style={type === 'arrowLeft' && { marginRight: iconSize / 4 }}
    />
  );
}

export const CircleButtonBody = ({
  type,
  iconColor = Colors.white,
  backgroundColor = Colors.backgroundBlack,
  borderColor = Colors.borderDark,
  size = DEFAULT_SIZE,
  style,
  label,
}: CircleButtonBodyProps) => (
  <View style={[styles.body, { backgroundColor, borderColor, width: size, height: size }, style]}>
    {getCircleButtonSvg(type, iconColor, size / 2)}
    {label ? <Paragraph variants={['small', 'center']}>{label}</Paragraph> : null}
  </View>
);

type CircleButtonProps = CircleButtonBodyProps &
  Pick<
    PressableScaledProps,
    'ref' | 'onPress' | 'mixpanelParams' | 'withHaptic' | 'disabled' | 'aria-label' | 'testID'
  >;

/** A round button with one of a fixed set of icons. */
export const CircleButton = ({
  ref,
  onPress,
  mixpanelParams,
  withHaptic,
  disabled = false,
  testID,
  iconColor,
  'aria-label': ariaLabel,
  ...body
}: CircleButtonProps) => (
  <PressableScaled
    ref={ref}
    testID={testID}
    onPress={onPress}
    mixpanelParams={mixpanelParams}
    withHaptic={withHaptic}
    disabled={disabled}
    scaleTo={disabled ? 1 : 0.9}
    aria-label={ariaLabel ?? body.label ?? findDrawing(body.type)?.label ?? 'Loading'}
  >
    <CircleButtonBody {...body} iconColor={disabled ? Colors.grey : iconColor} />
  </PressableScaled>
);

const styles = StyleSheet.create({
  body: { gap: Spacing.XS, borderRadius: 1000, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
