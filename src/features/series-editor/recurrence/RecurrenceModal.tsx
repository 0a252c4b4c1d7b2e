import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { type EventRecurrence, getFormattedRecurrenceDescription } from '@/domain';
import { calculateNumberOfOccurences } from '@/domain/eventEditing';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EndingSettings } from './EndingSettings';
import { EventCount } from './EventCount';
import { LockedCadence } from './LockedCadence';
import { useExtendedRecurrence } from './useExtendedRecurrence';

interface Props {
  recurrence: EventRecurrence;
  timezone: string;
  onClose: () => void;
  onSubmit: (recurrence: EventRecurrence) => void;
}

const location = 'mse_management_page';

/** Adds dates to a live series. It is open for as long as it is drawn. */
export function RecurrenceModal({ recurrence: stored, timezone, onClose, onSubmit }: Props) {
  const { trackEvent } = useMixpanel();
  const { height } = useDimensions();
  const ending = useExtendedRecurrence(stored, timezone);
  const { recurrence, problem } = ending;

  const trackOpening = useEffectEvent(() =>
    trackEvent({
      eventName: 'Mobile- Event Recurrence Settings- Recurrence Settings Modal Opened',
      mixpanelEventParams: { location },
    }),
  );
  useEffect(() => void trackOpening(), []);

  const submit = () => {
    onSubmit(recurrence);
    trackEvent({
      eventName: 'Mobile- Event Recurrence Settings- Recurrence Settings Saved',
      mixpanelEventParams: {
        location,
        frequency: recurrence.options.type,
        numberOfEvents: calculateNumberOfOccurences(recurrence),
      },
    });
  };

  return (
    <Modal isOpen onClose={onClose} onDone={submit} onDoneDisabled={!!problem} snapPoints={['90%']} scrollEnabled>
      <View style={{ gap: Spacing.L, minHeight: height, paddingVertical: Spacing.M }}>
        <Header role="heading" variants={['h3', 'center']}>
          Event Series Settings
        </Header>
        <Paragraph variants={['large', 'center']}>Add more dates to your event series.</Paragraph>
        <LockedCadence {...recurrence} />
        <EndingSettings {...ending} />
        <Paragraph variants={['large', 'center']}>{getFormattedRecurrenceDescription(recurrence)}</Paragraph>
        <EventCount recurrence={recurrence} />
      </View>
    </Modal>
  );
}
