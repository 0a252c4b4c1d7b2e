/*
 * Puts a three-dot button on a ticket row that opens a menu to edit, delete or duplicate the
 * ticket. The chosen entry comes back as its title, which is looked up in a table of the callbacks
 * passed in; the menu itself changes no ticket.
 */
import { Ellipsis } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { VexoContextMenu } from '@/ui/controls/context-menu/VexoContextMenu';
import { Spacing } from '@/ui/foundation/tokens/measures';

export interface TicketActions {
  openEditor: () => void;
  onPressDelete: () => void;
  onPressDuplicate: () => void;
}

/**
 * The titles are also the keys of `handlers` below. Rename one here alone and choosing that entry
 * finds no function to call.
 */
const ACTIONS = [
  { title: 'Edit', systemIcon: 'square.and.pencil' },
  { title: 'Delete', systemIcon: 'trash' },
  { title: 'Duplicate', systemIcon: 'doc.on.doc' },
] as const;

type Props = TicketActions & { ticketName: string; buttonColor: string };

export function TicketActionMenu({ ticketName, buttonColor, openEditor, onPressDelete, onPressDuplicate }: Props) {
  // Built on each render, so an entry runs the callback from the latest props.
  const handlers: Record<string, () => void> = { Edit: openEditor, Delete: onPressDelete, Duplicate: onPressDuplicate };
  return (
    <View style={styles.place}>
      <VexoContextMenu dropdownMenuMode actions={ACTIONS} onPress={({ nativeEvent }) => handlers[nativeEvent.name]()}>
        <View accessible aria-label={`Options for ${ticketName}`} style={styles.button}>
          <Ellipsis size={16} color={buttonColor} />
        </View>
      </VexoContextMenu>
    </View>
  );
}

const styles = StyleSheet.create({
  // The touch area reaches into the row's margin.
  place: { marginVertical: -Spacing.M, marginRight: -Spacing.S },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
