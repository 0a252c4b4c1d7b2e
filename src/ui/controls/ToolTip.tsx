import type { TriggerRef as TooltipTriggerRef } from '@rn-primitives/tooltip';
import { Info, TriangleAlert } from 'lucide-react-native';
import { type ReactNode, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUniwind } from 'uniwind';
import { countTransforms } from '@/platform/input/touches';
import { FocusScope } from '@/ui/foundation/overlays/FocusScope';
import { PanelLayer } from '@/ui/foundation/overlays/PanelLayer';
import { TooltipPrimitive } from '@/ui/foundation/overlays/primitives';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing } from '@/ui/foundation/tokens/measures';

const icons = {
  info: { Glyph: Info, color: Colors.systemGray4, label: 'More information' },
  warning: { Glyph: TriangleAlert, color: Colors.warning, label: 'Warning' },
};

type Props = { text: string } & (
  | { variant: keyof typeof icons; iconColor?: string }
  | { variant?: undefined; iconColor?: undefined; children: ReactNode }
);

const MARGIN = 12;

/** Explains something in a panel that opens at a press on its icon, or on its children. */
export function ToolTip({ text, iconColor, ...trigger }: Props) {
  const triggerRef = useRef<TooltipTriggerRef>(null);
  const { top, bottom } = useSafeAreaInsets();
  const { theme } = useUniwind();
  const icon = trigger.variant && icons[trigger.variant];

  return (
    <TooltipPrimitive.Root>
      <TooltipPrimitive.Trigger
        ref={(view) => {
          triggerRef.current = view;
          countTransforms(view);
        }}
        asChild
      >
        <PressableScaled aria-label={icon?.label}>
          {icon ? (
            <icon.Glyph size={Sizing.M} color={iconColor ?? icon.color} />
          ) : (
            'children' in trigger && trigger.children
          )}
        </PressableScaled>
      </TooltipPrimitive.Trigger>
      <TooltipPrimitive.Portal>
        <PanelLayer theme={theme} Overlay={TooltipPrimitive.Overlay}>
          <TooltipPrimitive.Content
            sideOffset={8}
            insets={{ top: top + MARGIN, bottom: bottom + MARGIN, left: MARGIN, right: MARGIN }}
            className="max-w-72 rounded-md bg-primary px-3 py-2 shadow-black/5 shadow-md"
          >
            <FocusScope onLeave={() => triggerRef.current?.close()} />
            <Text className="text-primary-foreground text-sm">{text}</Text>
          </TooltipPrimitive.Content>
        </PanelLayer>
      </TooltipPrimitive.Portal>
    </TooltipPrimitive.Root>
  );
}
