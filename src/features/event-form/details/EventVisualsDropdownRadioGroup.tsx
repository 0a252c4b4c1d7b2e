import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  EventVisualsInputBorder,
  type InputBorderVariant,
  type InputState,
  useInputStateColor,
} from '@/features/event-visuals/EventVisualsInputBorder';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { InlineRadioRow } from './InlineRadioRow';

type Look = { state?: InputState; variant?: InputBorderVariant };
type Wording = { label: string; description?: string };

interface Props extends Look {
  options: readonly (Wording & { value: string })[];
  value: string;
  onChange?: (value: string) => void;
  isExpanded?: boolean;
  /** Leaves the box away, for a group inside another control's. */
  unstyled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function EventVisualsDropdownRadioGroup({
  options,
  value,
  onChange,
  isExpanded = true,
  unstyled = false,
  style,
  ...look
}: Props) {
  if (!isExpanded) return null;
  const rows = (
    <View role="radiogroup" style={[styles.rows, unstyled && style]}>
      {options.map((option) => (
        <Row
          key={option.value}
          {...option}
          state={look.state}
          selected={option.value === value}
          onPress={() => onChange?.(option.value)}
        />
      ))}
    </View>
  );
  return unstyled ? (
    rows
  ) : (
    <EventVisualsInputBorder {...look} style={style}>
      {rows}
    </EventVisualsInputBorder>
  );
}

type ControlledProps<Values extends FieldValues> = Omit<Props, 'value' | 'onChange'> &
  Pick<UseControllerProps<Values, FieldPath<Values>>, 'control' | 'name' | 'rules'> & { onChangeCallback?: () => void };

/** A field that holds no text is a yes or a no, offered as the options "true" and "false". */
function ControlledEventVisualsDropdownRadioGroup<Values extends FieldValues>({
  control,
  name,
  rules,
  onChangeCallback,
  ...group
}: ControlledProps<Values>) {
  const { field } = useController({ control, name, rules });
  const choose = (option: string) => {
    field.onChange(typeof field.value === 'string' ? option : option === 'true');
    onChangeCallback?.();
  };
  return <EventVisualsDropdownRadioGroup {...group} value={String(field.value ?? false)} onChange={choose} />;
}

EventVisualsDropdownRadioGroup.Controlled = ControlledEventVisualsDropdownRadioGroup;

type Answer = Wording & Look & { selected: boolean; onPress: () => void };

/** One answer in a box of its own. */
export const EventVisualsRadioButton = (answer: Answer) => (
  <EventVisualsInputBorder state={answer.state} variant={answer.variant}>
    <Row {...answer} />
  </EventVisualsInputBorder>
);

function Row({ label, description, state = 'inactive', selected, onPress }: Answer) {
  const color = useInputStateColor(state);
  return (
    <InlineRadioRow
      selected={selected}
      onPress={onPress}
      titleNode={
        <Paragraph variants="small" style={{ color }}>
          {label}
        </Paragraph>
      }
      descriptionNode={!!description && <Paragraph variants={['small', 'grey']}>{description}</Paragraph>}
    />
  );
}

const styles = StyleSheet.create({ rows: { width: '100%', gap: Spacing.L, marginTop: Spacing.L } });
