/*
 * Shows phone inputs in their plain and labelled forms, all bound to one form. `clear` and `pick`
 * change the `guest` field from outside the inputs, as a clear button or a contact picker would.
 * The values and the form's dirty flag are printed below, so the effect of either can be read at
 * once.
 */
import { useForm, useWatch } from 'react-hook-form';
import { formatPhoneNumberWithCountryCode } from '@/ui/controls/phone/formatPhoneNumberWithCountryCode';
import { LabeledPhoneNumberInput } from '@/ui/controls/phone/LabeledPhoneNumberInput';
import { PhoneNumberInput } from '@/ui/controls/phone/PhoneNumberInput';
import { Button } from '@/ui/foundation/press/Button';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

export function PhoneFields() {
  // `guest` is bound to two inputs, so typing, clearing or picking reaches both, and `current` is
  // likewise shown twice. The two preset numbers differ in notation: `current` is stored with
  // spaces, `underlined` without.
  const { control, formState, setValue } = useForm({
    defaultValues: { guest: '', current: '+44 20 7946 0958', next: '', underlined: '+14165550123' },
  });
  // Keeps the printed JSON up to date. `isDirty` is not among these values: it is read from
  // `formState` during render, and that reading is what subscribes to it.
  const values = useWatch({ control });
  // `shouldDirty` makes react-hook-form compare the new value with the default. As '' is the
  // default of `guest`, clearing typed text makes that field count as unchanged again; without the
  // option the old dirty state would remain.
  const clear = () => setValue('guest', '', { shouldDirty: true });
  // Passes a British number with 'us' as the second argument, and stores the formatted result, not
  // the raw digits.
  const pick = () => setValue('guest', formatPhoneNumberWithCountryCode('+442079460958', 'us'));
  return (
    <Dark>
      <Specimen name="PhoneNumberInput: outlined, filled, underlined">
        <PhoneNumberInput name="guest" control={control} onClear={clear} />
        <PhoneNumberInput
          name="guest"
          control={control}
          variant="unstyled"
          wrapperVariants={['fill', 'small-corners', 'no-border']}
          textProps={{ placeholder: 'Enter phone number' }}
          onClear={clear}
        />
        <PhoneNumberInput name="underlined" control={control} variant="underlined" />
        <Button variant="secondary" onPress={pick}>
          Pick contact +442079460958
        </Button>
      </Specimen>
      <Specimen name="LabeledPhoneNumberInput: in a row, disabled, in a column">
        <LabeledPhoneNumberInput
          {...{ control, formState }}
          name="next"
          label="Phone"
          placeholder="Phone"
          rules={{ minLength: { value: 9, message: 'Please enter a valid mobile phone number.' } }}
        />
        <LabeledPhoneNumberInput {...{ control, formState }} name="current" label="Current" disabled />
        <LabeledPhoneNumberInput {...{ control, formState }} name="current" label="Current number" column />
      </Specimen>
      <Specimen name="the form">
        <Paragraph variants="xs">{JSON.stringify({ ...values, isDirty: formState.isDirty })}</Paragraph>
      </Specimen>
    </Dark>
  );
}
