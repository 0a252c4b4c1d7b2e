import { type PropsWithChildren, type ReactNode, type RefObject, useEffect } from 'react';
import { EventVisualsPaletteOverrideProvider } from '@/features/event-visuals/EventVisualsContext';
import {
  BottomSheetContent,
  BottomSheetFooter,
  type BottomSheetHandle,
  BottomSheetHeader,
  BottomSheetScrollView,
} from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props extends PropsWithChildren {
  sheet: RefObject<BottomSheetHandle | null>;
  title: string;
  snapPoints: (string | number)[];
  buttons: ReactNode;
  /** Called once the sheet has gone, whoever closed it. */
  onClose: () => void;
}

/** The sheet in which a section is filled. It opens by itself, and looks the same for every event. */
export function SectionSheet({ sheet, title, snapPoints, buttons, onClose, children }: Props) {
  useEffect(() => sheet.current?.present(), [sheet]);
  return (
    <BottomSheetContent
      ref={sheet}
      snapPoints={snapPoints}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onDismiss={onClose}
      footerComponent={(footer) => (
        <BottomSheetFooter bottomSheetFooterProps={footer} className="flex-row gap-2">
          {buttons}
        </BottomSheetFooter>
      )}
    >
      <BottomSheetHeader className="border-b-0">
        <Text role="heading" className="font-semibold text-lg">
          {title}
        </Text>
      </BottomSheetHeader>
      <BottomSheetScrollView contentContainerStyle={{ paddingTop: 0 }}>
        <EventVisualsPaletteOverrideProvider accentColor={Colors.primary}>
          {children}
        </EventVisualsPaletteOverrideProvider>
      </BottomSheetScrollView>
    </BottomSheetContent>
  );
}
