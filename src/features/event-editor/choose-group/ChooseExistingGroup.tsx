/*
 * Shows the account's organizations as a group of radio buttons under a question. The choice
 * itself is kept by the parent: a press reports the organization's id, and the mark moves once
 * that id comes back as `selectedGroupId`.
 */
import { StyleSheet, View } from 'react-native';
import { getGroupAvi } from '@/domain/media/defaultPictures';
import type { AccountGroup } from '@/services/api/data/useGetAllGroups';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/**
 * Both components take the same props, and the outer one passes them on untouched.
 */
interface Props {
  groups: AccountGroup[];
  /**
   * While it is absent, or matches none of the groups, no row is marked.
   */
  selectedGroupId?: string;
  onChooseGroup: (groupId: string) => void;
}

export const ChooseExistingGroup = (choice: Props) => (
  <View style={styles.block}>
    <Paragraph role="heading" variants={['small', 'bold', 'center']}>
      Which of your organizations is hosting this event?
    </Paragraph>
    <EventVisualsGroupSelect {...choice} />
  </View>
);

/**
 * The same comparison sets the checked state for screen readers and the coloured border, so the
 * two cannot disagree.
 */
const EventVisualsGroupSelect = ({ groups, selectedGroupId, onChooseGroup }: Props) => (
  <View role="radiogroup" style={styles.list}>
    {groups.map((group) => (
      <Pressable
        key={group._id}
        role="radio"
        aria-checked={group._id === selectedGroupId}
        onPress={() => onChooseGroup(group._id)}
        style={[styles.row, group._id === selectedGroupId && styles.selected]}
      >
        <VexoImage
          source={{ uri: getGroupAvi(group) }}
          transformOptions={{ width: 108, height: 108 }}
          style={styles.avi}
        />
        <Paragraph variants={['large', 'bold']} numberOfLines={1} style={styles.name}>
          {group.name}
        </Paragraph>
      </Pressable>
    ))}
  </View>
);

/**
 * A row has its border from the start, in a see-through colour, and selecting it changes just that
 * colour. Adding the border on selection would shift the content by its width.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.XL },
  list: { gap: Spacing.S },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.S,
    borderRadius: BorderRadius.S,
    borderWidth: 1,
    borderColor: Colors.opacityZero,
    backgroundColor: Colors.backgroundDarker,
  },
  selected: { borderColor: Colors.primary },
  avi: { width: 36, height: 36, borderRadius: BorderRadius.XS },
  name: { flex: 1 },
});
