import type { PropsWithChildren } from 'react';
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { LabeledSwitch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { useEventVisualsContext } from './EventVisualsContext';
import { EventVisualsInputBorder, useInputStateColor, useToolTipColor } from './EventVisualsInputBorder';

interface Props extends PropsWithChildren {
  label: string;
  value?: boolean;
  onChange: (value: boolean) => void;
  toolTipText?: string;
  /** Makes the tooltip a warning. */
  warning?: boolean;
  disabled?: boolean;
}

/** A setting that is on or off. `children` are options that belong to it, in the same box. */
export function EventVisualsSwitch({ value = false, children, ...setting }: Props) {
  const { palette } = useEventVisualsContext();
  const color = useInputStateColor('inactive');
  const infoColor = useToolTipColor();
  return (
    <EventVisualsInputBorder style={styles.column}>
      <ScopedTheme theme={palette.blurTint}>
        <LabeledSwitch
          {...setting}
          value={value}
          labelVariants="small"
          labelStyle={{ color }}
          toolTipColor={setting.warning ? undefined : infoColor}
        />
      </ScopedTheme>
      {children}
    </EventVisualsInputBorder>
  );
}

type ControlledProps<Values extends FieldValues> = Omit<Props, 'value' | 'onChange'> &
  Pick<UseControllerProps<Values, FieldPath<Values>>, 'control' | 'name' | 'rules'> & { onChangeCallback?: () => void };

function Controlled<Values extends FieldValues>({
  control,
  name,
  rules,
  onChangeCallback,
  ...setting
}: ControlledProps<Values>) {
  const { field } = useController({ control, name, rules });
  const change = (value: boolean) => {
    field.onChange(value);
    onChangeCallback?.();
  };
  return <EventVisualsSwitch {...setting} value={!!field.value} onChange={change} />;
}

EventVisualsSwitch.Controlled = Controlled;

const styles = StyleSheet.create({ column: { flexDirection: 'column', alignItems: 'stretch' } });
