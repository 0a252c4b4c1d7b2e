import type { FieldValues } from 'react-hook-form';
import { LabeledInput, type LabeledInputProps } from './LabeledInput';

const presets = {
  instagram: { label: 'Instagram', placeholder: 'Username', displayPrefix: '@' },
  twitter: { label: 'X', placeholder: 'Username', displayPrefix: '@' },
  linkedIn: { label: 'LinkedIn', placeholder: 'LinkedIn URL' },
};

type Props<Values extends FieldValues> = Omit<LabeledInputProps<Values>, 'label'> & {
  platform: keyof typeof presets;
  label?: string;
};

export function SocialMediaLabeledInput<Values extends FieldValues>({ platform, ...input }: Props<Values>) {
  return <LabeledInput column autoCapitalize="none" autoCorrect={false} {...presets[platform]} {...input} />;
}
