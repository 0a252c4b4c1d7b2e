import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { Checkbox, type CheckboxProps } from '@/ui/controls/choice/Checkbox';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

interface Props<Values extends FieldValues> extends Pick<CheckboxProps, 'style'> {
  control: Control<Values>;
  name: FieldPath<Values>;
  label: string;
  subTitle?: string;
  onChangeCallback?: () => void;
}

export function EventVisualsCheckbox<Values extends FieldValues>({ label, subTitle, ...checkbox }: Props<Values>) {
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
