/*
 * Heads the pending list with the search field, the "Select all" box and the column titles, and
 * holds the rule by which the search matches a guest. The list owns the form and the selection;
 * the header only shows them and passes presses back.
 */
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { hasEveryWord, holdsNumber } from '@/domain/text';
import { ListSearch } from '@/features/org-look/ListSearch';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { PendingApprovalSelection } from './PendingApprovalSelection';

interface Props {
  control: Control<{ search: string }>;
  resetSearch: () => void;
  onToggleSelectAll: () => void;
  /** The two numbers count the rows that are shown. */
  numSelected: number;
  numTotal: number;
}

/**
 * "Select all" needs at least one row to be checked, since 0 of 0 would otherwise count as
 * everything.
 */
export const ApproveGuestsHeader = ({ control, resetSearch, onToggleSelectAll, numSelected, numTotal }: Props) => (
  <View style={styles.header}>
    <ListSearch control={control} placeholder="Search by Name, Email, Phone" onClear={resetSearch} />
    <View style={styles.columns}>
      <PendingApprovalSelection
        label="Select all"
        isSelected={numTotal > 0 && numSelected === numTotal}
        onPress={onToggleSelectAll}
      />
      <Paragraph variants={['xs', 'grey']} style={styles.information}>
        Order Information
      </Paragraph>
      <Paragraph variants={['xs', 'grey', 'center']} style={styles.decision}>
        Approve/Deny
      </Paragraph>
    </View>
  </View>
);

type Guest = Partial<Record<'firstName' | 'lastName' | 'phone' | 'email', string>>;

/**
 * Either test is enough: every word of the query is found among the joined names, phone and email,
 * or the query matches the phone as a number. A missing field joins as nothing, so it does not put
 * the word "undefined" into the text.
 */
export const searchFilter = ({ firstName, lastName, phone, email }: Guest, query: string) =>
  hasEveryWord([firstName, lastName, phone, email].join(' '), query) || holdsNumber(phone, query);

/**
 * The 100 of the last column equals the width of the buttons in PendingApproval, which keeps the
 * title above them.
 */
const styles = StyleSheet.create({
  header: { marginBottom: Spacing.L },
  columns: { flexDirection: 'row', alignItems: 'center' },
  information: { flex: 1 },
  decision: { minWidth: 100 },
});
