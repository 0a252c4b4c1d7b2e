import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useClickOutside } from '@/ui/controls/click-outside/useClickOutside';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { Paragraph, ParagraphFonts } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from './EventVisualsContext';
import {
  EventVisualsInputBorder,
  type InputBorderVariant,
  type InputState,
  useInputStateColor,
} from './EventVisualsInputBorder';

interface EventVisualsTextInputProps extends Omit<TextInputProps, 'multiline' | 'style' | 'editable'> {
  ref?: Ref<TextInput>;
  /** Without it the input follows its own focus and value. */
  state?: InputState;
  /** Ends the placeholder with a star. */
  isRequired?: boolean;
  prefix?: string;
  leftIcon?: (color: string, size: number) => ReactNode;
  disabled?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  borderVariant?: InputBorderVariant;
  disableBlurOnOutsideTap?: boolean;
}

/** A text field in the look of what is edited. */
export function EventVisualsTextInput({
  ref,
  state: givenState,
  placeholder,
  isRequired = false,
  placeholderTextColor,
  numberOfLines = 1,
  prefix,
  leftIcon,
  disabled = false,
  inputStyle,
  wrapperStyle,
  borderVariant,
  disableBlurOnOutsideTap = false,
  onFocus,
  onBlur,
  ...input
}: EventVisualsTextInputProps) {
  const { palette } = useEventVisualsContext();
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);

  const [hasFocus, setHasFocus] = useState(false);
  const box = useClickOutside(() => {
    if (hasFocus && !disableBlurOnOutsideTap) field.current?.blur();
  });

  const state = givenState ?? (hasFocus ? 'selected' : input.value ? 'active' : 'inactive');
  const color = useInputStateColor(state);
  const hintColor = placeholderTextColor ?? color;
  const isMultiline = numberOfLines > 1;

  return (
    // A tap outside counts only for the field that had the focus when it began, not for the one that it leads to.
    <EventVisualsInputBorder
      ref={hasFocus ? box : undefined}
      state={state}
      variant={borderVariant}
      style={[styles.box, wrapperStyle]}
    >
      <FieldReach field={field} />
      {leftIcon?.(String(hintColor), 16)}
      {!!prefix && (
        <Paragraph variants="medium" style={{ color: palette.textTertiary }}>
          {prefix}
        </Paragraph>
      )}
      <TextInput
        aria-label={placeholder}
        aria-invalid={state === 'error'}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        {...input}
        ref={field}
        placeholder={placeholder && isRequired ? `${placeholder}*` : placeholder}
        placeholderTextColor={hintColor}
        editable={!disabled}
        multiline={isMultiline}
        numberOfLines={numberOfLines}
        onFocus={(event) => {
          setHasFocus(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setHasFocus(false);
          onBlur?.(event);
        }}
        className="resize-none outline-none"
        style={[EDITOR_TEXT, isMultiline ? styles.lines : styles.line, { color }, inputStyle]}
      />
    </EventVisualsInputBorder>
  );
}

type Binding<Values extends FieldValues> = Pick<
  UseControllerProps<Values, FieldPath<Values>>,
  'control' | 'name' | 'rules' | 'disabled'
>;

/** What ties a text input to a field of a form. */
export function useBoundText<Values extends FieldValues>(binding: Binding<Values>) {
  const { field, fieldState } = useController(binding);
  const [isEditing, setEditing] = useState(false);

  const restingState = fieldState.invalid ? 'error' : field.value ? 'active' : 'inactive';
  const state: InputState = field.disabled ? 'disabled' : isEditing ? 'selected' : restingState;
  return {
    state,
    value: (field.value ?? '') as string,
    isRequired: !!binding.rules?.required,
    disabled: field.disabled,
    onChangeText: (text: string) => field.onChange(text),
    onFocus: () => setEditing(true),
    onBlur: () => {
      setEditing(false);
      field.onBlur();
    },
  };
}

export type ControlledTextInputProps<Values extends FieldValues> = Binding<Values> &
  Omit<EventVisualsTextInputProps, keyof ReturnType<typeof useBoundText>>;

function Controlled<Values extends FieldValues>({
  control,
  name,
  rules,
  disabled,
  ...input
}: ControlledTextInputProps<Values>) {
  return <EventVisualsTextInput {...input} {...useBoundText({ control, name, rules, disabled })} />;
}

EventVisualsTextInput.Controlled = Controlled;

/** The type of everything that is typed or picked in the editor. */
export const EDITOR_TEXT = { fontFamily: ParagraphFonts.regular, fontSize: EventTextSize.line } as const;

const styles = StyleSheet.create({
  box: { gap: Spacing.XS },
  // The touch area reaches into the box's margin, so that a finger can't miss it.
  line: { flex: 1, minWidth: 0, marginVertical: -Spacing.L, paddingVertical: Spacing.L, paddingHorizontal: 0 },
  lines: { flex: 1, minWidth: 0, padding: 0, textAlignVertical: 'top' },
});
