import type { PropsWithChildren } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import {
  type CustomEventPageFont,
  DEFAULT_EVENT_PAGE_TITLE_FONT,
  SelectableCustomEventPageFonts,
} from '@/domain/events/titleFonts';
import { EventVisualsContext, useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Header } from '@/ui/foundation/text/Header';
import { withFallback } from '@/ui/foundation/text/withFallback';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { DropDown } from './DropDown';

interface Props {
  control: EventVisualsControl;
  isOpen: boolean;
  onClose: () => void;
}

export function EventVisualsFontPickerModal({ control, isOpen, onClose }: Props) {
  const visuals = useEventVisualsContext();
  const selectedFont = useWatch({ control, name: 'eventTitleFont' });
  const { height } = useDimensions();

  const choose = (font: CustomEventPageFont) => {
    visuals.setFontFamily(font);
    onClose();
  };
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      header="Pick an event title font"
      // On a small phone half the screen would cut off the list.
      snapPoints={[Math.max(height / 2, 350)]}
      enablePanDownToClose
      dismissOnTapOutside
      blurTint={visuals.palette.blurTint}
    >
      <EventVisualsContext value={visuals}>
        <EventVisualsFontSelector selectedFont={selectedFont} onSelectFont={choose} />
      </EventVisualsContext>
    </Modal>
  );
}

const labelOf = (font: CustomEventPageFont) => (font === DEFAULT_EVENT_PAGE_TITLE_FONT ? 'Vexo (Default)' : font);

const ChoiceBox = ({ children }: PropsWithChildren) => (
  <EventVisualsInputBorder style={styles.box}>{children}</EventVisualsInputBorder>
);
const ListBox = ({ children }: PropsWithChildren) => (
  <EventVisualsInputBorder style={[styles.box, styles.list]}>{children}</EventVisualsInputBorder>
);

interface SelectorProps {
  selectedFont?: CustomEventPageFont;
  onSelectFont: (font: CustomEventPageFont) => void;
}

function EventVisualsFontSelector({ selectedFont, onSelectFont }: SelectorProps) {
  const { palette } = useEventVisualsContext();
  return (
    <DropDown<CustomEventPageFont>
      items={SelectableCustomEventPageFonts}
      selectedItem={selectedFont}
      onSelectItem={onSelectFont}
      isExpandedByDefault
      placeholder="Select a font"
      selectedColor={palette.accentColor}
      DropdownWrapper={ChoiceBox}
      DropdownItemsWrapper={ListBox}
      selectedItemWrapper={(fontFamily) => (
        <Header variants={['h5']} style={{ fontFamily: withFallback(fontFamily), color: palette.textPrimary }}>
          {labelOf(fontFamily)}
        </Header>
      )}
      listItemWrapper={(fontFamily) => (
        <Header variants={['h4']} style={{ fontFamily: withFallback(fontFamily), color: palette.invertedTextColor }}>
          {labelOf(fontFamily)}
        </Header>
      )}
    />
  );
}

const styles = StyleSheet.create({ box: { borderRadius: SECTION_RADIUS }, list: { paddingVertical: Spacing.S } });
