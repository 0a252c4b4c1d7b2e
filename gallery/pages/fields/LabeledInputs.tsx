/*
 * Shows labelled inputs that all write to one form: with equal label widths, a prefix, errors,
 * sub-labels and the social media kind. The inputs get the form's `control` and `formState`
 * through the spread `form` object and pick their value by `name`. No submit is involved, so
 * errors come from typing alone.
 */
import { useForm } from 'react-hook-form';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { SocialMediaLabeledInput } from '@/ui/controls/labeled-input/SocialMediaLabeledInput';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

export function LabeledInputs() {
  // `onChange` makes the rules run while typing. For `email`, 'ada' fails, while 'ada@' and an
  // empty field pass; for `bio`, 'hello' with its 5 characters passes and 'hello!' fails. `name`,
  // `handle` and `address` are each bound to two inputs, which therefore share one value: typing
  // in the first Name field also changes the one that is not editable.
  const { control, formState } = useForm({
    mode: 'onChange',
    defaultValues: { name: 'Ada', handle: 'nightowls', email: '', bio: '', address: 'ada', secret: '', linkedIn: '' },
  });
  // `formState` is handed on whole and not copied with a spread, because react-hook-form tracks
  // which of its properties are read and updates for those.
  const form = { control, formState };
  return (
    <Dark>
      <Specimen name="labels of one width, one with a prefix">
        <LabeledInput {...form} name="name" label="Name" width={110} placeholder="Name" />
        <LabeledInput {...form} name="handle" label="Instagram" width={110} displayPrefix="@" autoCapitalize="none" />
        <LabeledInput {...form} name="secret" label="Password" width={110} placeholder="Password" secureTextEntry />
        <LabeledInput {...form} name="name" label="Fixed" width={110} editable={false} noBorder />
      </Specimen>
      <Specimen name="errors: type to see them">
        <LabeledInput
          {...form}
          name="email"
          label="Email"
          placeholder="Email"
          rules={{ pattern: { value: /@/, message: 'That is no e-mail address, as far as anybody here can tell.' } }}
        />
        <LabeledInput
          {...form}
          name="bio"
          label="Bio"
          column
          placeholder="Tell people who you are"
          rules={{ maxLength: { value: 5, message: 'never shown' } }}
          customErrorComponent={<Paragraph variants="secondary">An element of the screen's own</Paragraph>}
        />
      </Specimen>
      <Specimen name="a sub-label keeps its end">
        <LabeledInput
          {...form}
          name="address"
          label="Address"
          width={90}
          subLabel="https://vexo.example/organizers/of/long/nights/out/ada is free"
        />
        <LabeledInput {...form} name="address" label="Address" width="30%" subLabel="ada is taken." />
      </Specimen>
      <Specimen name="SocialMediaLabeledInput">
        <SocialMediaLabeledInput {...form} name="handle" platform="instagram" />
        <SocialMediaLabeledInput {...form} name="linkedIn" platform="linkedIn" />
      </Specimen>
    </Dark>
  );
}
