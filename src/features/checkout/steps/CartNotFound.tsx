import { View } from 'react-native';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

/** A cart that has run out, or somebody else's. */
export function CartNotFound({ message, onClose }: { message: string; onClose: () => void }) {
  const { textPrimary, textTertiary } = useEventPageContext().palette;
  return (
    <View className="flex-1 justify-center gap-8 px-6">
      <View className="gap-3" role="alert">
        <Paragraph variants={['large', 'center']} style={{ color: textPrimary }}>
          Couldn't get that cart
        </Paragraph>
        <Paragraph variants={['small', 'center']} style={{ color: textTertiary }}>
          {message}
        </Paragraph>
      </View>
      <EventPageButton usePrimaryColor onPress={onClose}>
        Back
      </EventPageButton>
    </View>
  );
}
