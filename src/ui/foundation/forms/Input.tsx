import { X } from 'lucide-react-native';
import { type ComponentProps, useImperativeHandle, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { Pressable } from '../press/Pressable';
import { cn } from '../tokens/cn';
import { FieldReach } from './FieldReach';
import { InputBase, type InputBaseProps } from './InputBase';
import { keepFocus } from './keepFocus';

export { InputBase, inputVariants } from './InputBase';

export type InputProps = Omit<InputBaseProps, 'hasLeftContent' | 'hasRightContent'> & {
  /** Shows a clear button while the field is focused and holds text. A controlled field is emptied by its owner. */
  onClear?: () => void;
};

/** The text field of the class-name family. */
export function Input({
  ref,
  leftContent,
  rightContent,
  onClear,
  value,
  defaultValue = '',
  onChangeText,
  onFocus,
  onBlur,
  ...field
}: InputProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const [isFocused, setFocused] = useState(false);
  const [ownText, setOwnText] = useState(defaultValue);
  const text = value ?? ownText;

  const clear = () => {
    setOwnText('');
    onClear?.();
  };
  const right = onClear && isFocused && text && !rightContent ? <ClearButton onPress={clear} /> : rightContent;

  return (
    <InputContent>
      <FieldReach field={input} />
      {leftContent && <InputLeftContent>{leftContent}</InputLeftContent>}
      {right && <InputRightContent>{right}</InputRightContent>}
      <InputBase
        {...field}
        ref={input}
        hasLeftContent={!!leftContent}
        hasRightContent={!!(right || onClear)}
        value={text}
        onChangeText={(next) => {
          setOwnText(next);
          onChangeText?.(next);
        }}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
    </InputContent>
  );
}

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label="Clear"
    onPress={onPress}
    className="-mr-3 h-full w-10 items-center justify-center"
    {...keepFocus}
  >
    <Icon as={X} size={16} className="text-muted-foreground" />
  </Pressable>
);

type SlotProps = ComponentProps<typeof View>;

/** Holds a field and what lies over its ends. */
export const InputContent = ({ className, ...view }: SlotProps) => (
  <View className={cn('relative w-full', className)} {...view} />
);

/** A touch beside what it holds goes to the field. */
export const InputLeftContent = ({ className, ...view }: SlotProps) => (
  <View
    pointerEvents="box-none"
    className={cn('absolute inset-y-0 left-3 z-10 items-center justify-center', className)}
    {...view}
  />
);

export const InputRightContent = ({ className, ...view }: SlotProps) => (
  <View
    pointerEvents="box-none"
    className={cn('absolute inset-y-0 right-3 z-10 items-center justify-center', className)}
    {...view}
  />
);
