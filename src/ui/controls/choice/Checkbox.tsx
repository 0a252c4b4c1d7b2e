import { Check } from 'lucide-react-native';
import { type PropsWithChildren, useId } from 'react';
import {
  type Control,
  type FieldPath,
  type FieldValues,
  type UseControllerProps,
  useController,
} from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckboxPrimitive } from '@/ui/foundation/overlays/primitives';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { getContrastingTextColor, getFormat } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { textOf } from './textOf';

export interface CheckboxProps extends PropsWithChildren {
  value?: boolean;
  onChange: (value: boolean) => void;
  /** The colour of the border, and of the fill once the box is checked. */
  boxColor?: string;
  boxSize?: number;
  shape?: 'square' | 'circle';
  /** Where the box stands beside taller content. */
  checkboxAlign?: 'start' | 'center' | 'bottom';
  fullWidth?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Needed when the content is a component of its own, whose words the checkbox can't read. */
  'aria-label'?: string;
}

const alignment = { start: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

/** A box with any content beside it. The whole row can be pressed; links in the content stay links. */
export function Checkbox({
  value = false,
  onChange,
  boxColor,
  boxSize = 20,
  shape = 'square',
  checkboxAlign = 'center',
  fullWidth = true,
  disabled = false,
  style,
  children,
  'aria-label': label = textOf(children),
}: CheckboxProps) {
  const contentId = useId();
  const fill = boxColor ?? Colors.white;
  return (
    <Pressable
      // The box speaks for the row: a row that did would hide the links inside it.
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={() => onChange(!value)}
      style={[styles.row, { borderColor: boxColor }, disabled && styles.disabled, style]}
    >
      <CheckboxPrimitive.Root
        checked={value}
        onCheckedChange={onChange}
        disabled={disabled}
        aria-label={label}
        aria-labelledby={contentId}
        hitSlop={12}
        style={[
          styles.box,
          {
            width: boxSize,
            height: boxSize,
            borderRadius: shape === 'circle' ? boxSize / 2 : 4,
            borderColor: boxColor ?? (value ? Colors.white : Colors.grey),
            backgroundColor: value ? fill : undefined,
            alignSelf: alignment[checkboxAlign],
          },
        ]}
      >
        <CheckboxPrimitive.Indicator>
          <Check
            size={boxSize - 4}
            strokeWidth={3}
            color={getFormat(fill) ? getContrastingTextColor(fill) : Colors.black}
          />
        </CheckboxPrimitive.Indicator>
      </CheckboxPrimitive.Root>
      <View nativeID={contentId} style={fullWidth ? styles.wide : styles.content}>
        {children}
      </View>
    </Pressable>
  );
}

type ControlledProps<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  CheckboxProps,
  'value' | 'onChange'
> &
  Pick<UseControllerProps<Values, Name>, 'name' | 'defaultValue' | 'rules'> & {
    control?: Control<Values>;
    onChangeCallback?: () => void;
  };

/** A checkbox bound to a boolean field of a form. */
export function Controlled<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  defaultValue,
  rules,
  onChangeCallback,
  ...checkbox
}: ControlledProps<Values, Name>) {
  const { field } = useController({ control, name, defaultValue, rules });
  const change = (value: boolean) => {
    field.onChange(value);
    onChangeCallback?.();
  };
  return <Checkbox {...checkbox} value={!!field.value} onChange={change} />;
}

Checkbox.Controlled = Controlled;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  disabled: { opacity: 0.5 },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  content: { flexShrink: 1 },
  wide: { flex: 1 },
});
