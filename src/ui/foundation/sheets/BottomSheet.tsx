import {
  type BottomSheetFooterProps,
  BottomSheetFlatList as SheetFlatList,
  BottomSheetFooter as SheetFooter,
  BottomSheetScrollView as SheetScrollView,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import { Slot } from '@rn-primitives/slot';
import { X } from 'lucide-react-native';
import {
  type ComponentProps,
  createContext,
  type PropsWithChildren,
  type Ref,
  type RefObject,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../icons/Icon';
import { Button } from '../press/Button';
import { Pressable } from '../press/Pressable';
import { cn } from '../tokens/cn';
import { MAX_FONT_SCALE } from '../tokens/measures';
import { NAV_THEME } from '../tokens/navTheme';
import { SHEET_HANDLE } from '../tokens/overlays';
import { ScopedTheme } from '../tokens/ThemeProvider';
import type { ThemeMode } from '../tokens/theme';
import { SheetBackdrop, type SheetBackdropProps } from './SheetBackdrop';
import { SheetCore, type SheetCoreProps } from './SheetCore';
import { SheetTextInput } from './SheetTextInput';
import type { BottomSheetHandle } from './sheetControl';
import { useMeasuredContent, useSheetEndSpace } from './useSheetLayout';

export type { BottomSheetHandle };

interface BottomSheetContextValue {
  sheetRef?: RefObject<BottomSheetHandle | null>;
  lightMode?: boolean;
}

const BottomSheetContext = createContext<BottomSheetContextValue>({});

export const useBottomSheetContext = () => useContext(BottomSheetContext);

/** `ref` goes to a `BottomSheetContent`, which the other three then drive. */
export function useBottomSheet() {
  const ref = useRef<BottomSheetHandle>(null);
  const [operations] = useState(() => {
    const open = () => ref.current?.present();
    const close = () => ref.current?.dismiss();
    return { open, close, onOpenChange: (isOpen: boolean) => (isOpen ? open() : close()) };
  });
  return { ref, ...operations };
}

/** Holds a sheet and its triggers. The sheet is dark unless told otherwise, whatever the app's mode is. */
export function BottomSheet({ lightMode = false, ...view }: ViewProps & { lightMode?: boolean }) {
  const sheetRef = useRef<BottomSheetHandle>(null);
  return (
    <BottomSheetContext value={{ sheetRef, lightMode }}>
      <View {...view} />
    </BottomSheetContext>
  );
}

type HandleVariant = 'default' | 'small';

const getHandleIndicatorStyle = (variant: HandleVariant, mode: ThemeMode) =>
  variant === 'small'
    ? { width: 40, height: 3, marginVertical: 4, backgroundColor: SHEET_HANDLE[mode] }
    : { width: 124, height: 6, backgroundColor: NAV_THEME[mode].colors.border };

export interface BottomSheetContentProps extends Omit<SheetCoreProps, 'scope' | 'onLeave'> {
  backdropProps?: SheetBackdropProps;
  handleVariant?: HandleVariant;
}

/** The sheet itself. Without snap points it is as high as its content. */
export function BottomSheetContent({
  ref,
  backdropProps,
  backgroundStyle,
  handleVariant = 'default',
  handleIndicatorStyle,
  enablePanDownToClose = true,
  ...sheet
}: BottomSheetContentProps) {
  const ownRef = useRef<BottomSheetHandle>(null);
  const { sheetRef = ownRef, lightMode = false } = useBottomSheetContext();
  useImperativeHandle(ref, () => sheetRef.current as BottomSheetHandle, [sheetRef]);

  const mode = lightMode ? 'light' : 'dark';
  const { background, border } = NAV_THEME[mode].colors;
  const canLeave = enablePanDownToClose || backdropProps?.pressBehavior !== 'none';

  return (
    <SheetCore
      ref={sheetRef}
      index={0}
      enablePanDownToClose={enablePanDownToClose}
      // Beside snap points the content's height would count as one more.
      enableDynamicSizing={!sheet.snapPoints}
      // A sheet that opens from another one stands on top of it.
      stackBehavior="push"
      // The app draws from edge to edge, so Android never shrinks its window for the keyboard: the sheet has to rise.
      android_keyboardInputMode="adjustPan"
      {...sheet}
      onLeave={canLeave ? () => sheetRef.current?.close() : undefined}
      backgroundStyle={[{ backgroundColor: background, borderWidth: 1, borderColor: border }, backgroundStyle]}
      handleIndicatorStyle={[getHandleIndicatorStyle(handleVariant, mode), handleIndicatorStyle]}
      backdropComponent={(props) => (
        <SheetBackdrop {...props} {...backdropProps} style={[props.style, backdropProps?.style]} />
      )}
      scope={(content) => (
        <BottomSheetContext value={{ sheetRef, lightMode }}>
          <ScopedTheme theme={mode}>{content}</ScopedTheme>
        </BottomSheetContext>
      )}
    />
  );
}

/** Room that a `BottomSheetHeader` above the content takes. */
const HEADER_SPACE = 60;

type BottomSheetViewProps = ViewProps & { ref?: Ref<View>; hadHeader?: boolean; className?: string };

export function BottomSheetView({ hadHeader = true, className, style, onLayout, ...view }: BottomSheetViewProps) {
  const paddingBottom = useSheetEndSpace() + (hadHeader ? HEADER_SPACE : 0) + 8;
  const measure = useMeasuredContent(onLayout);
  return <View {...view} onLayout={measure} className={cn('px-4', className)} style={[{ paddingBottom }, style]} />;
}

interface ListExtras {
  contentContainerStyle?: StyleProp<ViewStyle>;
  className?: string;
}

type SheetScrollViewProps = Omit<ComponentProps<typeof SheetScrollView>, keyof ListExtras> & ListExtras;

// @gorhom/bottom-sheet leaves a sheet up if its keyboard goes while a finger drags.
const KEYBOARD_STAYS = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'none' } as const;

export const BottomSheetScrollView = ({ contentContainerStyle, ...list }: SheetScrollViewProps) => (
  <SheetScrollView
    {...KEYBOARD_STAYS}
    {...list}
    contentContainerStyle={StyleSheet.flatten([
      { paddingTop: 16, paddingBottom: useSheetEndSpace() + 16 },
      contentContainerStyle,
    ])}
  />
);

type SheetFlatListProps<Item> = Omit<ComponentProps<typeof SheetFlatList<Item>>, keyof ListExtras> & ListExtras;

export const BottomSheetFlatList = <Item,>({ contentContainerStyle, ...list }: SheetFlatListProps<Item>) => {
  const paddingBottom = useSheetEndSpace() + 16;
  return (
    <SheetFlatList
      {...KEYBOARD_STAYS}
      {...list}
      contentContainerStyle={StyleSheet.flatten([{ paddingVertical: 16 }, contentContainerStyle ?? { paddingBottom }])}
    />
  );
};

type FooterProps = ViewProps & { bottomSheetFooterProps: BottomSheetFooterProps; className?: string };

/** Pinned to the bottom of the sheet, from its `footerComponent`. */
export function BottomSheetFooter({ bottomSheetFooterProps, className, style, ...view }: FooterProps) {
  const paddingBottom = useSafeAreaInsets().bottom + 6;
  return (
    <SheetFooter {...bottomSheetFooterProps}>
      <View {...view} className={cn('bg-background px-4 pt-1.5', className)} style={[{ paddingBottom }, style]} />
    </SheetFooter>
  );
}

/** A title row with a button that closes the sheet. */
export function BottomSheetHeader({ className, children }: PropsWithChildren<{ className?: string }>) {
  const { dismiss } = useBottomSheetModal();
  const close = () => {
    Keyboard.dismiss();
    dismiss();
  };
  return (
    <View className={cn('flex-row items-center justify-between border-border border-b pl-4', className)}>
      {children}
      <Button variant="ghost" className="min-h-11 pr-4" aria-label="Close" onPress={close}>
        <Icon as={X} size={24} className="text-muted-foreground" />
      </Button>
    </View>
  );
}

type SheetTextInputProps = ComponentProps<typeof SheetTextInput> & {
  className?: string;
  placeholderClassName?: string;
};

/** A text field that moves the sheet out of the keyboard's way. */
export const BottomSheetTextInput = ({ className, placeholderClassName, ...input }: SheetTextInputProps) => (
  <SheetTextInput
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    {...input}
    placeholderTextColorClassName={cn('accent-muted-foreground', placeholderClassName)}
    className={cn(
      'h-14 rounded-md border border-input bg-background px-3 font-sans text-foreground text-xl leading-5',
      input.editable === false && 'opacity-50',
      className,
    )}
  />
);

type TriggerProps = PressableProps & {
  ref?: Ref<View>;
  /** Gives the press to the only child instead of wrapping it. */
  asChild?: boolean;
};

export function BottomSheetOpenTrigger({ asChild = false, onPress, ...trigger }: TriggerProps) {
  const { sheetRef } = useBottomSheetContext();
  const Trigger = asChild ? Slot : Pressable;
  const open = (event: GestureResponderEvent) => {
    sheetRef?.current?.present();
    onPress?.(event);
  };
  return <Trigger role="button" {...trigger} onPress={open} />;
}

/** Closes the topmost sheet: the one it stands in. */
export function BottomSheetCloseTrigger({ asChild = false, onPress, ...trigger }: TriggerProps) {
  const { dismiss } = useBottomSheetModal();
  const Trigger = asChild ? Slot : Pressable;
  const close = (event: GestureResponderEvent) => {
    dismiss();
    Keyboard.dismiss();
    onPress?.(event);
  };
  return <Trigger role="button" {...trigger} onPress={close} />;
}
