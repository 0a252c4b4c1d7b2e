/*
 * Shows checkboxes, a checkbox group and radio items, some driven by plain state and some by a
 * form. The loose checkboxes share one boolean through `box`, and the radio items share one chosen
 * label. The form part collects `terms` and `diet`, and its Send button reports either the values
 * or the names of the refused fields.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { CheckboxGroup } from '@/ui/controls/choice/CheckboxGroup';
import { RadioItem } from '@/ui/controls/choice/RadioItem';
import { TextLink } from '@/ui/controls/links/TextLink';
import { Stack } from '@/ui/foundation/layout/stacks';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

const agreement =
  'I agree to receive recurring automated marketing text messages from Vexo at the phone number I provided.';
/**
 * The labels carry a slash, a question mark, a comma and letters outside Latin. None holds a dot,
 * which react-hook-form would read as a step into a nested value if a label became part of a field
 * name.
 */
const answers = ['A/B', 'A?B', 'Yes, please!', 'Да', '是的'];
const reasons = ['It is not what it says it is', 'Spam', 'Something else'];

export function Choices() {
  const report = useReport();
  // One boolean stands behind all the checkboxes that spread `box`, so a press on one changes the
  // value given to the others, the disabled one included.
  const [isTicked, setTicked] = useState(false);
  // The label itself is the selection, compared as text, so the entries of `reasons` must differ:
  // two equal ones would both be selected and would share a React key. The last radio item stands
  // apart from this state: it is fixed as selected, and a press on it is just reported.
  const [reason, setReason] = useState(reasons[0]);
  // `diet` maps an answer to a boolean, and the key 'Yes, please!' has to match its entry in
  // `answers` letter for letter. Rewording one without the other would leave a true value that
  // belongs to no option.
  const { control, handleSubmit } = useForm({ defaultValues: { terms: false, diet: { 'Yes, please!': true } } });
  const box = {
    value: isTicked,
    // The boxes take their value from here, so leaving out `setTicked` would report a press and
    // still hand them the old value.
    onChange: (next: boolean) => {
      report('onChange', next);
      setTicked(next);
    },
  };
  return (
    <Stack gap={0} align="stretch" className="bg-neutral-950">
      <Specimen name="Checkbox: usual, coloured, disabled, round">
        <Checkbox {...box}>
          <Paragraph>Remember me</Paragraph>
        </Checkbox>
        <Checkbox {...box} boxColor={Colors.secondary} boxSize={28}>
          <Paragraph>Pay over time</Paragraph>
        </Checkbox>
        <Checkbox {...box} disabled>
          <Paragraph>Can't be changed</Paragraph>
        </Checkbox>
        <Checkbox {...box} shape="circle" boxColor="white">
          <Paragraph>Named colour</Paragraph>
        </Checkbox>
      </Specimen>
      <Specimen name="beside taller content: start, center, bottom">
        {(['start', 'center', 'bottom'] as const).map((checkboxAlign) => (
          <Checkbox key={checkboxAlign} {...box} checkboxAlign={checkboxAlign}>
            <Paragraph variants="small">
              {agreement}{' '}
              <TextLink href="/terms" variants="small" onNavigate={(href) => report('link', href)}>
                Terms
              </TextLink>
            </Paragraph>
          </Checkbox>
        ))}
      </Specimen>
      <Specimen name="Checkbox.Controlled and a required CheckboxGroup">
        <Checkbox.Controlled control={control} name="terms" onChangeCallback={() => report('onChangeCallback')}>
          <Paragraph>I agree</Paragraph>
        </Checkbox.Controlled>
        <CheckboxGroup control={control} name="diet" options={answers} required />
        <LegacyButton
          variant="dark"
          onPress={handleSubmit(
            (values) => report('sent', values),
            (errors) => report('refused', Object.keys(errors)),
          )}
        >
          Send
        </LegacyButton>
      </Specimen>
      <Specimen name="RadioItem">
        {reasons.map((label) => (
          <RadioItem key={label} label={label} selected={label === reason} onPress={() => setReason(label)} />
        ))}
        <RadioItem
          label={<Paragraph variants="small">Any label, other colours</Paragraph>}
          selected
          onPress={() => report('radio')}
          buttonConfig={{ size: 32, borderColor: [Colors.grey, Colors.tertiary] }}
        />
      </Specimen>
    </Stack>
  );
}
