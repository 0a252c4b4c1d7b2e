import { useOnboardingStep } from './flow/useOnboardingStep';
import { FormStepPage } from './kit/FormStepPage';
import { ProfilePictureSelection } from './picture/ProfilePictureSelection';

export function ProfilePictureSelectionPage() {
  const { counter, complete, skip } = useOnboardingStep('ProfilePictureSelection');
  return (
    <FormStepPage counter={counter}>
      <ProfilePictureSelection onDone={complete} onSkip={skip} />
    </FormStepPage>
  );
}
