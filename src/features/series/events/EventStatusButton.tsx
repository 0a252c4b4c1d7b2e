import { StyleSheet, View } from 'react-native';
import { useUpdateEventStatusForMultiSession } from '@/features/series-editor/seriesStatus';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const STATUS_BUTTON_WIDTH = 80;

const changes = {
  draft: { label: 'Go Live', variant: 'white', to: 'live' },
  live: { label: 'To Draft', variant: 'outline', to: 'draft' },
} as const;

interface Props {
  eventId: string;
  mseId: string;
  groupId: string;
  status: keyof typeof changes;
  /** Leaves the corner to a line of text. */
  isBelowText: boolean;
}

/** Publishes one date of a series, or takes it back. */
export function EventStatusButton({ eventId, mseId, groupId, status, isBelowText }: Props) {
  const { showFailure } = useToast();
  const { mutate } = useUpdateEventStatusForMultiSession({ mseId, groupId }, { onError: showFailure });
  const { label, variant, to } = changes[status];
  return (
    <View style={[styles.place, isBelowText && styles.lower]}>
      <LegacyButton
        variant={variant}
        onPress={() => mutate({ _id: eventId, status: to })}
        style={styles.box}
        textStyle={styles.label}
      >
        {label}
      </LegacyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, bottom: 0, right: Spacing.S, justifyContent: 'center' },
  lower: { top: Spacing.XXL },
  box: { minWidth: STATUS_BUTTON_WIDTH, paddingVertical: Spacing.M, paddingHorizontal: Spacing.S },
  label: { fontWeight: '600', fontSize: ParagraphSize.xs },
});
