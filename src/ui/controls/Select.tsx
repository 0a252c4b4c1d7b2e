import { Check, ChevronDown } from 'lucide-react-native';
import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUniwind } from 'uniwind';
import { readKeyboardHeight } from '@/platform/input/keyboard';
import { countTransforms } from '@/platform/input/touches';
import { Icon } from '@/ui/foundation/icons/Icon';
import { FocusScope } from '@/ui/foundation/overlays/FocusScope';
import { PanelLayer } from '@/ui/foundation/overlays/PanelLayer';
import { SelectPrimitive as Primitive } from '@/ui/foundation/overlays/primitives';
import { TextClassContext } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';

export type SelectOption = { value: string; label: string };

type SelectProps = Omit<ComponentProps<typeof Primitive.Root>, 'value' | 'defaultValue' | 'onValueChange'> & {
  value?: SelectOption;
  onValueChange: (option: SelectOption | undefined) => void;
};

// Without any value the select of @rn-primitives would go on showing its last one.
const nothing = {} as SelectOption;

/** A choice from a panel of options: `SelectTrigger` with a `SelectValue`, and `SelectContent` with its `SelectItem`s. */
export const Select = ({ value = nothing, ...root }: SelectProps) => <Primitive.Root value={value} {...root} />;

export const SelectGroup = Primitive.Group;

type TriggerProps = Omit<ComponentProps<typeof Primitive.Trigger>, 'children'> &
  PropsWithChildren<{ size?: 'default' | 'sm' }>;

export function SelectTrigger({ size = 'default', disabled, className, children, ...trigger }: TriggerProps) {
  const root = Primitive.useRootContext();
  const isDisabled = !!(disabled || root.disabled);
  return (
    <Primitive.Trigger
      ref={countTransforms}
      hitSlop={size === 'sm' ? 6 : 2}
      // On phones a screen reader reads the label in place of the text inside, so the value is told here.
      accessibilityValue={{ text: root.value?.label }}
      {...trigger}
      disabled={isDisabled}
      className={cn(
        'h-10 flex-row items-center justify-between gap-2 rounded-md border border-input bg-surface px-3 py-2 shadow-black/5 shadow-sm sm:h-9 dark:active:bg-input/50',
        size === 'sm' && 'h-8 sm:h-8 sm:py-1.5',
        isDisabled && 'opacity-50',
        className,
      )}
    >
      {children}
      <Icon as={ChevronDown} aria-hidden className="size-4 text-muted-foreground" style={{ flexShrink: 0 }} />
    </Primitive.Trigger>
  );
}

export function SelectValue({ className, ...text }: ComponentProps<typeof Primitive.Value>) {
  const { value } = Primitive.useRootContext();
  return (
    <Primitive.Value
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...text}
      className={cn('shrink font-sans text-sm', value?.label ? 'text-foreground' : 'text-muted-foreground', className)}
    />
  );
}

export const NativeSelectScrollView = ({ className, ...scrollView }: ComponentProps<typeof ScrollView>) => (
  <ScrollView {...scrollView} className={cn('max-h-52', className)} />
);

const MARGIN = 12;

type ContentProps = ComponentProps<typeof Primitive.Content> & { portalHost?: string };

export function SelectContent({ portalHost, className, children, ...content }: ContentProps) {
  const { onOpenChange } = Primitive.useRootContext();
  const { top, bottom } = useSafeAreaInsets();
  const { theme } = useUniwind();
  return (
    <Primitive.Portal hostName={portalHost}>
      <PanelLayer theme={theme} Overlay={Primitive.Overlay}>
        <TextClassContext value="text-popover-foreground">
          <ContentAboveKeyboard
            systemBar={bottom}
            sideOffset={4}
            insets={{ top: top + MARGIN, bottom: bottom + MARGIN, left: MARGIN, right: MARGIN }}
            {...content}
            className={cn(
              'z-50 min-w-32 rounded-md border border-border bg-popover p-1 shadow-black/5 shadow-md',
              className,
            )}
          >
            <FocusScope onLeave={() => onOpenChange(false)} />
            <NativeSelectScrollView className="p-1">{children}</NativeSelectScrollView>
          </ContentAboveKeyboard>
        </TextClassContext>
      </PanelLayer>
    </Primitive.Portal>
  );
}

/** The keyboard of a field above stays up while one chooses. */
function ContentAboveKeyboard({
  systemBar,
  insets,
  ...content
}: ComponentProps<typeof Primitive.Content> & { systemBar: number }) {
  const [keyboard] = useState(() => readKeyboardHeight(systemBar));
  const bottom = Math.max(insets?.bottom ?? 0, keyboard + MARGIN);
  return <Primitive.Content {...content} insets={{ ...insets, bottom }} />;
}

type ItemProps = Omit<ComponentProps<typeof Primitive.Item>, 'children'>;

export function SelectItem({ className, disabled, ...item }: ItemProps) {
  const [isPressed, setPressed] = useState(false);
  return (
    <Primitive.Item
      {...item}
      disabled={disabled}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      className={cn(
        'min-h-11 w-full flex-row items-center gap-2 rounded-sm py-2 pr-8 pl-2 active:bg-accent sm:min-h-0 sm:py-1.5',
        disabled && 'opacity-50',
        className,
      )}
    >
      <Primitive.ItemIndicator className="absolute right-2 size-3.5 items-center justify-center">
        <Icon as={Check} className="size-4 shrink-0 text-muted-foreground" />
      </Primitive.ItemIndicator>
      <Primitive.ItemText
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        className={cn('shrink select-none font-sans text-sm', isPressed ? 'text-accent-foreground' : 'text-foreground')}
      />
    </Primitive.Item>
  );
}

export const SelectLabel = ({ className, ...label }: ComponentProps<typeof Primitive.Label>) => (
  <Primitive.Label
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    {...label}
    className={cn('p-2 font-sans text-muted-foreground text-xs sm:py-1.5', className)}
  />
);

export const SelectSeparator = ({ className, ...line }: ComponentProps<typeof Primitive.Separator>) => (
  <Primitive.Separator {...line} className={cn('-mx-1 my-1 h-px bg-border', className)} />
);
