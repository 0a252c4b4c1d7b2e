import type { FieldValues } from 'react-hook-form';
import { type ControlledTextInputProps, EventVisualsTextInput } from './EventVisualsTextInput';

type Props<Values extends FieldValues> = Omit<ControlledTextInputProps<Values>, 'numberOfLines'>;

/** A long text, stored exactly as it is typed. */
export function EventVisualsMarkdownEditor<Values extends FieldValues>({ inputStyle, ...input }: Props<Values>) {
  return <EventVisualsTextInput.Controlled {...input} numberOfLines={4} inputStyle={[inputStyle, { height: 150 }]} />;
}
