import { ActivityIndicator, View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { explainFailure } from '@/services/api/errors';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Text } from '@/ui/foundation/text/Text';
import { TextPill } from '../list/buttons';
import { ActivityFeedFrame, type FrameProps } from './ActivityFeedFrame';
import { useHeaderMeasures } from './VexoCoolNewLeftAlignedPageHeader';

export const ActivityFeedLoading = (frame: FrameProps) => (
  <ActivityFeedFrame {...frame}>
    <ActivityIndicator size="large" className="flex-1" color={ActivityFeedColors.getTextColorRaw(frame.lightMode)} />
  </ActivityFeedFrame>
);

export const ActivityFeedPlaceholder = (frame: FrameProps) => (
  <Notice
    {...frame}
    title="Activity feed!"
    sentence="This is where you'll see updates, comments, and activity related to this event."
  />
);

export const ActivityFeedNotAttendee = ({ isRSVPEvent = false, ...frame }: FrameProps & { isRSVPEvent?: boolean }) => (
  <Notice
    {...frame}
    title="Activity feed is for attendees only"
    sentence={
      isRSVPEvent
        ? 'You need to RSVP to this event to see the activity feed and participate in discussions.'
        : 'You need to have a ticket for this event to see the activity feed and participate in discussions.'
    }
  />
);

function Notice({ title, sentence, ...frame }: FrameProps & { title: string; sentence: string }) {
  const { height } = useHeaderMeasures();
  const look = {
    excludeDefaultColor: true,
    allowFontScaling: false,
    className: ActivityFeedColors.getTextColorClassName(frame.lightMode),
  };
  return (
    <ActivityFeedFrame {...frame}>
      <View className="items-center p-6" style={{ marginTop: height }}>
        <Paragraph {...look} variants={['bold', 'large', 'margin', 'center']}>
          {title}
        </Paragraph>
        <Paragraph {...look} variants={['medium', 'center']}>
          {sentence}
        </Paragraph>
      </View>
    </ActivityFeedFrame>
  );
}

type StatusProps = { error: unknown; lightMode: boolean; onRetry?: () => void };

/** Tells why the latest posts could not be loaded, above those that stay. */
export function ActivityFeedStatus({ error, lightMode, onRetry }: StatusProps) {
  if (!error) return null;
  return (
    <View role="alert" className="flex-row items-center gap-3 px-4 py-2">
      <Text className={lightMode ? 'flex-1 text-red-600 text-sm' : 'flex-1 text-red-400 text-sm'}>
        {`Error: ${explainFailure(error)}`}
      </Text>
      {onRetry && <TextPill text="Retry" lightMode={lightMode} onPress={() => onRetry()} />}
    </View>
  );
}
