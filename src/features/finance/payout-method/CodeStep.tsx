/*
 * Renders the step that asks for the texted verification code. It keeps no state of its own: the
 * entered code goes to onConfirm, while isBusy puts the input into its loading state and takes the
 * Go Back link away, so this step offers no way out while a code is being handled.
 */
import { ConfirmationCodeBody } from '@/ui/foundation/forms/ConfirmationCode';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

type Props = { isBusy: boolean; onConfirm: (code: string) => void; onGoBack: () => void };

export const CodeStep = ({ isBusy, onConfirm, onGoBack }: Props) => (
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
