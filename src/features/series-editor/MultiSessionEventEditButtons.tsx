/*
 * Switches between two sets of buttons for a series, with isEditing alone deciding which. Idle, it
 * offers to start editing and to change the status; while editing, it offers to leave or to save.
 * It keeps no state: each press goes to a callback, and the parent answers with new props.
 */
import { StyleSheet, View } from 'react-native';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  /** Door staff come here too, for the dates. */
  mayEdit: boolean;
  isEditing: boolean;
  setIsEditing: (isEditing: boolean) => void;
  isDirty: boolean;
  onDiscard: () => void;
  onSave: () => void;
  isUpdating: boolean;
  isUploading: boolean;
  /**
   * Only "draft" is told apart; any other status is offered the way back to draft.
   */
  mseStatus: string;
  /** The server allows the other status. */
  canUpdateStatus: boolean;
  isStatusUpdateLoading: boolean;
  onUpdateStatus: () => void;
}

/** The edit bar of a series. */
export const MultiSessionEventEditButtons = (props: Props) =>
  props.isEditing ? <EditingButtons {...props} /> : <IdleButtons {...props} />;

/**
 * The two buttons depend on separate rights, so either can appear without the other, or neither.
 * The status button disappears while its update runs, which prevents a second press.
 */
function IdleButtons({
  mayEdit,
  setIsEditing,
  mseStatus,
  canUpdateStatus,
  isStatusUpdateLoading,
  onUpdateStatus,
}: Props) {
  const isDraft = mseStatus === 'draft';
  return (
    <View style={styles.column}>
      {mayEdit && <LegacyButton onPress={() => setIsEditing(true)}>Edit</LegacyButton>}
      {canUpdateStatus && !isStatusUpdateLoading && (
        <LegacyButton variant={isDraft ? 'white' : 'outline'} onPress={onUpdateStatus}>
          {isDraft ? 'Go Live' : 'Revert To Draft'}
        </LegacyButton>
      )}
    </View>
  );
}

/**
 * The left button changes with isDirty: with changes it calls onDiscard and leaves the rest to the
 * parent, without them it just ends editing. Save needs changes to be enabled, and shows its
 * loading state during an upload as well as during the update itself.
 */
const EditingButtons = ({ setIsEditing, isDirty, onDiscard, onSave, isUpdating, isUploading }: Props) => (
  <View style={styles.row}>
    <LegacyButton
      variant="outline"
      pressableStyle={styles.half}
      onPress={isDirty ? onDiscard : () => setIsEditing(false)}
    >
      {isDirty ? 'Discard' : 'Done'}
    </LegacyButton>
    <LegacyButton
      pressableStyle={styles.half}
      loading={isUpdating || isUploading}
      loadingText="Save"
      disabled={!isDirty}
      onPress={onSave}
    >
      Save
    </LegacyButton>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: Spacing.S },
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.S },
  half: { flex: 1 },
});
