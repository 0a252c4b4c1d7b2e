import { BirthdaySelection } from './birthday/BirthdaySelection';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { FormStepPage } from './kit/FormStepPage';

export function BirthdaySelectionPage() {
  const { counter, complete, skip } = useOnboardingStep('BirthdaySelection');
  return (
    <FormStepPage counter={counter}>
      <BirthdaySelection onDone={complete} onSkip={skip} />
    </FormStepPage>
  );
}
