import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { MultisessionBulkUpdateOption } from '@/domain/events/seriesUpdate';
import type { TicketEdits } from '@/features/ticket-editor/ticketEdits';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { describeChanges } from './seriesQuestion';

interface Props {
  /** The fields that changed. They and the rest are read once, so that the list stands while the answer is being saved. */
  changed: string[];
  ticketEdits?: TicketEdits;
  /** What is not the same for the later dates. */
  notes: string[];
  submit: (applyTo: MultisessionBulkUpdateOption) => void;
  isSaving: boolean;
  onClose: () => void;
}

/** Asks whether a change is for this date or for the later ones too. */
export function UpdateSeriesEventsModal({ changed, ticketEdits, notes, submit, isSaving, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [lines] = useState(() => describeChanges(changed, ticketEdits));
  const [explanations] = useState(notes);

  const updateThisOne = () => {
    submit('just-this');
    onClose();
  };

  return (
    <Modal isOpen onClose={onClose} hideHeader enablePanDownToClose scrollEnabled>
      <View style={[styles.column, { paddingBottom: bottom + Spacing.XXL }]}>
        <View style={styles.stack}>
          <Header role="heading" variants={['h3', 'center']}>
            Save Changes?
          </Header>
          <Paragraph variants="medium">This event is part of a series.</Paragraph>
          <Paragraph variants="medium">
            Do you want to update the following fields on other events or just this one?
          </Paragraph>
          {lines.map((line) => (
            <Paragraph key={line} variants="medium" style={styles.line}>{`• ${line}`}</Paragraph>
          ))}
          {explanations.map((note) => (
            <Paragraph key={note} variants="medium">
              {note}
            </Paragraph>
          ))}
        </View>
        <View style={styles.stack}>
          <LegacyButton disabled={isSaving} onPress={updateThisOne}>
            Update this event only
          </LegacyButton>
          <LegacyButton
            variant="outline"
            loading={isSaving}
            loadingText="Saving"
            onPress={() => submit('this-and-all-future')}
          >
            Update this and future events
          </LegacyButton>
          <LegacyButton variant="dark" disabled={isSaving} onPress={onClose}>
            Cancel
          </LegacyButton>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  column: { minHeight: 200, justifyContent: 'space-between', gap: Spacing.XXL, paddingTop: Spacing.XXL },
  stack: { gap: Spacing.M },
  line: { marginLeft: Spacing.L },
});
