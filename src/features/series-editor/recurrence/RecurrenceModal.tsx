import { TriangleAlert } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateNumberOfOccurences } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import { EventVisualsCombinedStartEnd } from '@/features/event-visuals/EventVisualsCombinedStartEnd';
import { EventVisualsPaletteOverrideProvider } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RecurrenceSettings } from './RecurrenceSettings';
import { RecurrenceSettingsSection } from './RecurrenceSettingsSection';
import { type RecurrenceMode, useRecurrenceSettings } from './useRecurrenceSettings';

interface Props {
  type: RecurrenceMode;
  recurrence?: EventRecurrence | null;
  startUtc: string;
  timezone?: string;
  /** The form of the first event, whose start and end then change here, at once and whatever becomes of the sheet. */
  control?: EventVisualsControl;
  onClose: () => void;
  onSubmit: (recurrence: EventRecurrence) => void;
}

/** The sheet of a recurrence, open for as long as it is drawn. */
export function RecurrenceModal({ type, recurrence, startUtc, timezone, control, onClose, onSubmit }: Props) {
  const { trackEvent } = useMixpanel();
  const form = useRecurrenceSettings({ startUtc, timezone, defaultRecurrenceSettings: recurrence, type });
  const location = type === 'create' ? 'create_event' : 'mse_management_page';

  const trackOpening = useEffectEvent(() =>
    trackEvent({
      eventName: 'Mobile- Event Recurrence Settings- Recurrence Settings Modal Opened',
      mixpanelEventParams: { location },
    }),
  );
  useEffect(() => void trackOpening(), []);

  const submit = () => {
    const { eventRecurrence } = form;
    onSubmit(eventRecurrence);
    trackEvent({
      eventName: 'Mobile- Event Recurrence Settings- Recurrence Settings Saved',
      mixpanelEventParams: {
        location,
        frequency: eventRecurrence.options.type,
        numberOfEvents: calculateNumberOfOccurences(eventRecurrence),
      },
    });
  };

  return (
    <Modal
      isOpen
      onClose={onClose}
      onDone={submit}
      onDoneDisabled={form.eventRecurrenceParsed.type === 'error'}
      snapPoints={['90%']}
      scrollEnabled
      noPadding
    >
      <SentryBoundary fallback={<RecurrenceFailure />}>
        <View style={styles.content}>
          <Header role="heading" variants={['h3', 'center']}>
            Event Series Settings
          </Header>
          <Paragraph variants={['large', 'center']}>
            {type === 'create'
              ? 'Choose the cadence and length of your event series.'
              : 'Add more dates to your event series.'}
          </Paragraph>
          {control && <FirstEvent control={control} timezone={timezone} />}
          <RecurrenceSettings form={form} type={type} />
        </View>
      </SentryBoundary>
    </Modal>
  );
}

export const RecurrenceFailure = () => (
  <ListEmptyPlaceholder
    visual={<TriangleAlert size={50} strokeWidth={1.25} color={Colors.grey} />}
    title="An error occurred while loading the recurrence settings."
  />
);

const FirstEvent = (pair: { control: EventVisualsControl; timezone?: string }) => (
  <View style={styles.first}>
    <Paragraph variants="large">First Event in Series</Paragraph>
    <EventVisualsPaletteOverrideProvider accentColor={Colors.white}>
      <RecurrenceSettingsSection contentStyle={styles.pair}>
        <EventVisualsCombinedStartEnd {...pair} wrapperStyle={styles.date} />
      </RecurrenceSettingsSection>
    </EventVisualsPaletteOverrideProvider>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: Spacing.L, padding: Spacing.M },
  first: { gap: Spacing.S },
  pair: { paddingVertical: 0, paddingHorizontal: Spacing.L },
  date: { backgroundColor: Colors.opacityZero, paddingHorizontal: 0 },
});
