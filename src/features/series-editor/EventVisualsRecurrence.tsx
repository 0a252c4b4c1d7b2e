import { Plus } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type EventRecurrence, getFormattedRecurrenceDescription } from '@/domain';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventCount } from './recurrence/EventCount';
import { RecurrenceModal } from './recurrence/RecurrenceModal';

interface Props {
  recurrence?: EventRecurrence;
  /** Of the series. */
  timezone: string;
  onChangeRecurrence: (recurrence: EventRecurrence) => void;
}

/** Says how a live series repeats, and extends it. */
export function EventVisualsRecurrence({ recurrence, timezone, onChangeRecurrence }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!recurrence) return null;
  return (
    <EventVisualsInputBorder style={styles.box}>
      <Paragraph variants={['medium', 'center']}>{`${getFormattedRecurrenceDescription(recurrence)}.`}</Paragraph>
      <EventCount recurrence={recurrence} />
      <TemporarySmallButton
        variant="dark"
        withHaptic
        icon={<Plus size={15} color={Colors.white} />}
        onPress={() => setOpen(true)}
      >
        Extend Series
      </TemporarySmallButton>
      {isOpen && (
        <RecurrenceModal
          recurrence={recurrence}
          timezone={timezone}
          onClose={() => setOpen(false)}
          onSubmit={onChangeRecurrence}
        />
      )}
    </EventVisualsInputBorder>
  );
}

const styles = StyleSheet.create({ box: { flexDirection: 'column', gap: Spacing.S } });
