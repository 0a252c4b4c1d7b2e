import type { Control, FormState } from 'react-hook-form';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import type { BankDetails, BankLabels } from './bankDetails';

type Props = { control: Control<BankDetails>; formState: FormState<BankDetails>; labels: BankLabels };

// Bank details are for neither the browser nor the keyboard's dictionary to remember.
const unremembered = {
  autoComplete: 'off',
  autoCorrect: false,
  spellCheck: false,
  autoCapitalize: 'characters',
} as const;

export function BankDetailsStep({ control, formState, labels }: Props) {
  const field = { control, formState, column: true, width: '100%' } as const;
  return (
    <>
      <Header role="heading" variants={['h4']}>
        Add a Bank Account
      </Header>
      <LabeledInput
        {...field}
        name="accountName"
        label="Account Holder Name"
        placeholder="Alex Morgan"
        autoComplete="given-name"
        autoFocus
      />
      {labels.routing && (
        <LabeledInput
          {...field}
          {...unremembered}
          name="routingNumber"
          label={labels.routing}
          placeholder="122235821"
        />
      )}
      <LabeledInput {...field} {...unremembered} name="accountNumber" label={labels.account} placeholder="0112345678" />
      <Paragraph variants={['xs', 'grey']}>
        All financial information is encrypted and stored securely by Stripe Inc.
      </Paragraph>
      <Paragraph variants={['xs', 'grey']}>
        Nobody on the Vexo team will ever ask for any of your private bank account information or credentials.
      </Paragraph>
    </>
  );
}
