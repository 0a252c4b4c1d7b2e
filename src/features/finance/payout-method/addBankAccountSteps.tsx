/*
 * Holds the two screens of adding a bank account: the form for the details and the entry of the
 * texted code. Neither keeps state. The form's control and formState come from the caller, as do
 * the busy flag and the callbacks of the code step, so the order of the steps is decided outside.
 */
import type { Control, FormState } from 'react-hook-form';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { ConfirmationCodeBody } from '@/ui/foundation/forms/ConfirmationCode';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import type { BankDetails, BankLabels } from './bankDetails';

type DetailsProps = { control: Control<BankDetails>; formState: FormState<BankDetails>; labels: BankLabels };

// Bank details are for neither the browser nor the keyboard's dictionary to remember.
const unremembered = {
  autoComplete: 'off',
  autoCorrect: false,
  spellCheck: false,
  autoCapitalize: 'characters',
} as const;

/**
 * The routing field appears only if the labels name one, the same condition under which
 * AddBankAccountFormSchema requires it. Both must get the same labels, or the form would demand a
 * number that has no field. The field names have to match the keys of BankDetails.
 */
export function BankDetailsStep({ control, formState, labels }: DetailsProps) {
  // Shared by the fields and spread first, so that a prop written after it wins. The const
  // assertion keeps literal types such as '100%' from widening to string.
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

type CodeProps = { isBusy: boolean; onConfirm: (code: string) => void; onGoBack: () => void };

/**
 * Go Back is removed while busy rather than disabled, so the step can't be left through it during
 * a running confirmation.
 */
export const CodeStep = ({ isBusy, onConfirm, onGoBack }: CodeProps) => (
  <>
    <Header role="heading" variants={['h4']}>
      Verification Required
    </Header>
    <Paragraph variants={['small', 'greyLight']}>
      A verification code has been sent to the phone number on your account. Enter it below to confirm adding this bank
      account.
    </Paragraph>
    <ConfirmationCodeBody autoFocus loading={isBusy} onConfirm={onConfirm} />
    {!isBusy && (
      <Pressable role="button" onPress={onGoBack} className="min-h-11 justify-center">
        <Paragraph variants={['small', 'grey', 'center', 'underline']}>Go Back</Paragraph>
      </Pressable>
    )}
  </>
);
