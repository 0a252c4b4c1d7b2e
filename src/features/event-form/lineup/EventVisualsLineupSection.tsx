import { useState } from 'react';
import { type Control, type FieldPath, type FieldValues, useController, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_LINEUP_SECTION_TITLE } from '@/domain/events/eventDefaults';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsPressableIcon } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EventVisualsSection, SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { Checkbox, type CheckboxProps } from '@/ui/controls/choice/Checkbox';
import { loadedWhenShown } from '@/ui/foundation/loading/loadedWhenShown';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { askToRemove } from '../sections/askToRemove';

const SortableLineup = loadedWhenShown(async () => (await import('./SortableLineup')).SortableLineup, 230);

interface Props {
  control: EventVisualsControl;
  /** Called with the entry's place in the lineup, or without one for a new entry. */
  openLineupModal: (index?: number) => void;
}

/** The acts of an event under a title of the organizer's choice, to be sorted by dragging. */
export function EventVisualsLineupSection({ control, openLineupModal }: Props) {
  const { palette } = useEventVisualsContext();
  const { field: lineupField } = useController({ control, name: 'lineup' });
  const { field: title } = useController({ control, name: 'performanceCategory' });
  const timezone = useWatch({ control, name: 'timezone' });

  const box = useForm({ values: { showPerformanceCategoryInput: title.value !== DEFAULT_LINEUP_SECTION_TITLE } });
  const isTicked = useWatch({ control: box.control, name: 'showPerformanceCategoryInput' });
  const [autoFocus, setAutoFocus] = useState(false);
  const followBox = () => {
    setAutoFocus(true);
    if (isTicked) title.onChange(DEFAULT_LINEUP_SECTION_TITLE);
  };

  const lineup = lineupField.value;
  if (!lineup?.length) return null;

  const removeAll = () =>
    askToRemove('Are you sure you want to remove all lineup items?', () => lineupField.onChange([]));
  return (
    <EventVisualsSection
      title={title.value || DEFAULT_LINEUP_SECTION_TITLE}
      customChildrenContainerStyle={styles.body}
      rightComponent={
        <View style={styles.icons}>
          <EventVisualsPressableIcon icon="plus" aria-label="Add to the lineup" onPress={() => openLineupModal()} />
          <EventVisualsPressableIcon icon="trash" aria-label="Remove the lineup" onPress={removeAll} />
        </View>
      }
    >
      <EventVisualsCheckbox
        control={box.control}
        name="showPerformanceCategoryInput"
        label="Customize this section's title"
        onChangeCallback={followBox}
        style={styles.checkbox}
      />
      {isTicked && (
        <EventVisualsTextInput.Controlled
          control={control}
          name="performanceCategory"
          placeholder="Lineup section title"
          autoCapitalize="words"
          autoCorrect={false}
          autoFocus={autoFocus}
          wrapperStyle={styles.round}
        />
      )}
      {lineup.length > 1 && (
        <Paragraph variants="small" style={{ color: palette.textSecondary }}>
          Drag and drop to reorder, tap to edit
        </Paragraph>
      )}
      <SortableLineup
        lineup={lineup}
        timezone={timezone}
        onReorder={lineupField.onChange}
        onPressEntry={({ id }) => openLineupModal(lineup.findIndex((entry) => entry.id === id))}
      />
    </EventVisualsSection>
  );
}

interface TitledCheckboxProps<Values extends FieldValues> extends Pick<CheckboxProps, 'style'> {
  control: Control<Values>;
  name: FieldPath<Values>;
  label: string;
  subTitle?: string;
  onChangeCallback?: () => void;
}

function EventVisualsCheckbox<Values extends FieldValues>({
  label,
  subTitle,
  ...checkbox
}: TitledCheckboxProps<Values>) {
  const { accentColor, invertedTextColor: color } = useEventVisualsContext().palette;
  return (
    <Checkbox.Controlled {...checkbox} aria-label={label} boxColor={accentColor}>
      <Paragraph variants="small" style={{ color }}>
        {label}
      </Paragraph>
      {!!subTitle && (
        <Paragraph variants="xs" style={{ color }}>
          {subTitle}
        </Paragraph>
      )}
    </Checkbox.Controlled>
  );
}

const styles = StyleSheet.create({
  // A card that is held grows, and may leave the section.
  body: { gap: Spacing.M, overflow: 'visible' },
  icons: { flexDirection: 'row', gap: 27 },
  checkbox: { minHeight: 44 },
  round: { borderRadius: SECTION_RADIUS },
});
