import { CircleCheck, CircleX } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EventCardProgressBar } from '@/features/org-look/EventCardProgressBar';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { ReaderUpdate } from './useStripeTerminalSoftwareUpdate';

const ESTIMATES: Record<string, string> = {
  estimateLessThan1Minute: 'This should take less than a minute.',
  estimate1To2Minutes: 'This should take less than 2 minutes.',
  estimate2To5Minutes: 'This should take less than 4 minutes.',
  estimate5To15Minutes: 'This should take less than 15 minutes.',
};

interface Props {
  readerUpdate: ReaderUpdate;
  progressContainerStyle?: StyleProp<ViewStyle>;
  /** Called a while after the update has ended, well or not. */
  onReaderUpdateComplete?: () => void;
  delayBeforeComplete?: number;
}

export function TapToPayReaderUpdatingIndicator({
  readerUpdate,
  progressContainerStyle,
  onReaderUpdateComplete,
  delayBeforeComplete = 3000,
}: Props) {
  const reportComplete = useEffectEvent(() => onReaderUpdateComplete?.());
  useEffect(() => {
    if (!readerUpdate.complete) return;
    const timer = setTimeout(() => reportComplete(), delayBeforeComplete);
    return () => clearTimeout(timer);
  }, [readerUpdate.complete, delayBeforeComplete]);

  return (
    <View style={styles.middle}>
      <View role="status" style={[styles.box, progressContainerStyle]}>
        {readerUpdate.complete ? <Outcome hasFailed={!!readerUpdate.error} /> : <Progress {...readerUpdate} />}
      </View>
    </View>
  );
}

const RedCircleWhiteX = () => <CircleX size={28} color={Colors.white} fill={Colors.red} />;
const GreenCircleWhiteCheck = () => <CircleCheck size={28} color={Colors.white} fill={Colors.green} />;

function Outcome({ hasFailed }: { hasFailed: boolean }) {
  return (
    <>
      {hasFailed ? <RedCircleWhiteX /> : <GreenCircleWhiteCheck />}
      <Paragraph variants={['small', 'center']}>
        {hasFailed
          ? 'Uh oh. Something went wrong during the Tap to Pay reader update.'
          : 'Tap to Pay reader has been updated!'}
      </Paragraph>
    </>
  );
}

const Progress = ({ estimatedTime, progress }: ReaderUpdate) => (
  <>
    <Paragraph variants={['large', 'center']}>The Tap to Pay Reader is Updating. Hang tight!</Paragraph>
    <ActivityIndicator size="large" color={Colors.white} />
    <View style={styles.strip}>
      <EventCardProgressBar aria-label="Reader update" value={progress} />
    </View>
    {estimatedTime && (
      <Paragraph variants={['medium', 'center']}>
        {ESTIMATES[estimatedTime] ?? 'This may take a little while.'} Please don't exit the app while updates are in
        progress.
      </Paragraph>
    )}
  </>
);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  box: { alignItems: 'center', gap: Spacing.L, padding: Spacing.L },
  strip: { alignSelf: 'stretch', justifyContent: 'center', height: 15 },
});
