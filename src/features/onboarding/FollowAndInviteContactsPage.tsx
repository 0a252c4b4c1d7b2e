import { FollowAndInviteContacts } from './contacts/FollowAndInviteContacts';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { FormStepPage } from './kit/FormStepPage';

export function FollowAndInviteContactsPage() {
  const { counter, complete } = useOnboardingStep('FollowAndInviteContacts');
  return (
    <FormStepPage counter={counter}>
      <FollowAndInviteContacts onDone={complete} />
    </FormStepPage>
  );
}
