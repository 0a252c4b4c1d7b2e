import { type ComponentType, type Ref, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Button } from '../press/Button';
import { Text } from '../text/Text';
import { cn } from '../tokens/cn';
import { editCode } from './editCode';
import { inputVariants } from './InputBase';
import { onTapAt } from './onTapAt';

type ConfirmationCodeProps = {
  value: string;
  onChangeCode: (code: string) => void;
  /** Called once for each completion. */
  onFilledOut?: (code: string) => void;
  cellCount?: number;
  isErrored?: boolean;
  autoFocus?: boolean;
  keyboardType?: TextInputProps['keyboardType'];
  /** The field that takes the keyboard, for a sheet that has one of its own. */
  inputComponent?: ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
};

/** A row of cells under one invisible text field, so that autofill, paste and screen readers find what they know. */
export function ConfirmationCode({
  value,
  onChangeCode,
  onFilledOut,
  cellCount = 6,
  isErrored = false,
  autoFocus = false,
  keyboardType = 'number-pad',
  inputComponent: Field = TextInput,
}: ConfirmationCodeProps) {
  const field = useRef<TextInput>(null);
  const cells = useRef<LayoutRectangle[]>([]);
  const reported = useRef<string>(undefined);
  const [isFocused, setFocused] = useState(false);
  const isFull = value.length >= cellCount;

  useEffect(() => {
    if (isFull) field.current?.blur();
  }, [isFull]);

  useEffect(() => {
    if (value.length < cellCount) reported.current = undefined;
    else if (onFilledOut && value !== reported.current) {
      reported.current = value;
      onFilledOut(value);
    }
  }, [value, cellCount, onFilledOut]);

  // A full field takes no more letters, so a tap beside the cells has to make room too.
  const startAgainAt = (x: number) => {
    const tapped = cells.current.findIndex((cell) => x < cell.x + cell.width);
    if (!isFull && x < cells.current[tapped]?.x) return;
    const from = tapped < 0 ? cellCount - 1 : tapped;
    if (from < value.length) onChangeCode(value.slice(0, from));
  };

  return (
    <View className="w-full shrink flex-row justify-evenly gap-2">
      {Array.from({ length: cellCount }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells never move
          key={index}
          onLayout={(event) => {
            cells.current[index] = event.nativeEvent.layout;
          }}
          className={cn(
            inputVariants({ size: 'xl' }),
            'aspect-square h-auto max-w-9 flex-1 justify-center px-0 py-0',
            (value[index] || (isFocused && index === value.length)) && 'border-foreground',
            isErrored && 'border-red-500',
          )}
        >
          <Text aria-hidden className="text-xl">
            {value[index]}
          </Text>
        </View>
      ))}
      <Field
        ref={field}
        value={value}
        onChangeText={(text) => onChangeCode(editCode(value, text, cellCount))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus={autoFocus}
        keyboardType={keyboardType}
        keyboardAppearance="dark"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        autoCapitalize="none"
        autoCorrect={false}
        caretHidden
        allowFontScaling={false}
        aria-label="Confirmation code"
        aria-invalid={isErrored}
        className="outline-none"
        style={styles.field}
        {...onTapAt(startAgainAt)}
      />
    </View>
  );
}

type ConfirmationCodeBodyProps = Pick<ConfirmationCodeProps, 'autoFocus' | 'keyboardType' | 'isErrored'> & {
  onConfirm: (code: string) => void;
  /** Confirms with the last character, without a button. */
  autoConfirm?: boolean;
  loading?: boolean;
};

export const CODE_LENGTH = 6;

/** The code with its button, for use inside a page. */
export function ConfirmationCodeBody({ onConfirm, autoConfirm, loading, ...cells }: ConfirmationCodeBodyProps) {
  const [code, setCode] = useState('');
  return (
    <>
      <ConfirmationCode
        {...cells}
        value={code}
        onChangeCode={setCode}
        cellCount={CODE_LENGTH}
        onFilledOut={autoConfirm ? onConfirm : undefined}
      />
      {!autoConfirm && <ConfirmButton code={code} loading={loading} onConfirm={onConfirm} />}
    </>
  );
}

type ConfirmButtonProps = {
  code: string;
  onConfirm: (code: string) => void;
  loading?: boolean;
  size?: 'default' | 'lg';
};

export const ConfirmButton = ({ code, onConfirm, loading, size }: ConfirmButtonProps) => (
  <Button size={size} disabled={code.length !== CODE_LENGTH} loading={loading} onPress={() => onConfirm(code)}>
    <Text>Confirm</Text>
  </Button>
);

const styles = StyleSheet.create({
  // iOS neither touches nor pastes into a wholly transparent field. The field is taller than the cells, for thumbs.
  field: {
    position: 'absolute',
    top: -4,
    bottom: -4,
    left: 0,
    right: 0,
    opacity: 0.02,
    color: 'transparent',
  },
});
