import { type ComponentProps, createContext, useContext } from 'react';
import { TabsPrimitive as Primitive } from '../overlays/primitives';
import { TextClassContext } from '../text/Text';
import { cn } from '../tokens/cn';

type Variant = 'default' | 'ghost';

const VariantContext = createContext<Variant>('default');

export const Tabs = ({
  variant = 'default',
  className,
  ...root
}: ComponentProps<typeof Primitive.Root> & { variant?: Variant }) => (
  <VariantContext value={variant}>
    <Primitive.Root className={cn('flex flex-col gap-2', className)} {...root} />
  </VariantContext>
);

export const TabsList = ({ className, ...list }: ComponentProps<typeof Primitive.List>) => (
  <Primitive.List
    className={cn(
      'mr-auto flex flex-row items-center rounded-lg p-[3px]',
      useContext(VariantContext) === 'ghost' ? 'bg-transparent' : 'bg-muted',
      className,
    )}
    {...list}
  />
);

const selectedLook: Record<Variant, string> = {
  default: 'bg-background dark:border-foreground/10 dark:bg-input/30',
  ghost: 'bg-secondary',
};

export function TabsTrigger({ className, ...trigger }: ComponentProps<typeof Primitive.Trigger>) {
  const variant = useContext(VariantContext);
  const isSelected = Primitive.useRootContext().value === trigger.value;
  return (
    <TextClassContext
      value={cn(
        'font-sans-medium text-foreground text-sm dark:text-muted-foreground',
        isSelected && 'dark:text-foreground',
      )}
    >
      <Primitive.Trigger
        hitSlop={{ top: 4, bottom: 4 }}
        className={cn(
          'flex flex-row items-center justify-center gap-1.5 rounded-md border border-transparent px-4 py-2 shadow-none',
          trigger.disabled && 'opacity-50',
          isSelected && selectedLook[variant],
          className,
        )}
        {...trigger}
      />
    </TextClassContext>
  );
}

export const TabsContent = Primitive.Content;
