import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import {
  EventVisualsPageWrapper,
  type EventVisualsPageWrapperProps,
} from '@/features/event-visuals/EventVisualsPageWrapper';
import { ProgressBar } from '@/ui/controls/progress/ProgressBar';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props extends EventVisualsPageWrapperProps {
  progress: number;
  /** A save is running. Only a line above the buttons says so, because the form saves itself all the time. */
  isUpdating: boolean;
}

export const CreateEventPageWrapper = ({ progress, isUpdating, ...frame }: Props) => (
  <EventVisualsPageWrapper
    {...frame}
    headerComponent={<Progress progress={progress} />}
    footerTitle={() => <Paragraph variants={['small', 'grey']}>{isUpdating ? 'Saving...' : ' '}</Paragraph>}
  />
);

/** The bar has a band of its own: without one, it would strike through what scrolls under it. */
function Progress({ progress }: { progress: number }) {
  const { backgroundPrimary, invertedTextColor } = useEventVisualsContext().palette;
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { height: top + BAND_HEIGHT, backgroundColor: backgroundPrimary }]}>
      <ProgressBar progress={progress} emptyBackgroundColor={Colors.systemGray} fillColor={invertedTextColor} />
    </View>
  );
}

const BAND_HEIGHT = 23;

const styles = StyleSheet.create({ band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
