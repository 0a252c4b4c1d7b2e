/*
 * Asks for confirmation before a series is extended, showing how many events will be added and the
 * list of their dates. Nothing is added here: the button calls onLaunch, and the parent runs the
 * request, reports it through isLaunching and closes the sheet through isOpen.
 */
import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { MultiSessionList, type MultiSessionListProps } from './MultiSessionList';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Only the dates to be added, since their count goes into the text. The list numbers them from
   * 1, regardless of how many events the series already has.
   */
  newDates: MultiSessionListProps['dates'];
  template: MultiSessionListProps['template'];
  onLaunch: () => void;
  isLaunching: boolean;
}

/** Asks before dates are added to a series. */
export function MultiSessionNewEventsModal({ isOpen, onClose, newDates, template, onLaunch, isLaunching }: Props) {
  // The list scrolls inside a box of fixed share, 40% of the window height: 320 on a window of
  // 800. However many dates there are, the button below keeps its place.
  const { height } = useDimensions();
  const count = newDates.length;
  return (
    <Modal isOpen={isOpen} onClose={onClose} onDoneText="" enablePanDownToClose>
      <View style={{ gap: Spacing.L, paddingVertical: Spacing.M }}>
        <Header role="heading" variants={['h3', 'center']}>
          Ready to extend your event series?
        </Header>
        <Paragraph variants={['small', 'center', 'whiteWithOpacity']}>
          {`This will add ${count} new ${pluralize('event', count)} to your event series.`}
        </Paragraph>
        <View style={{ height: 0.4 * height, marginVertical: Spacing.XXL }}>
          <MultiSessionList dates={newDates} template={template} />
        </View>
        <View style={{ paddingHorizontal: Spacing['4XL'] }}>
          <LegacyButton withHaptic loading={isLaunching} loadingText="Extend" onPress={onLaunch}>
            Extend
          </LegacyButton>
        </View>
        <View style={{ height: 100 }} />
      </View>
    </Modal>
  );
}
