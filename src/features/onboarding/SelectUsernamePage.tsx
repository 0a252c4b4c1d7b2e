import { useExitAnimation } from '@/shell/onboarding-exit/useExitAnimation';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { FormStepPage } from './kit/FormStepPage';
import { UsernameSelection } from './username/UsernameSelection';

export function SelectUsernamePage() {
  const { counter, complete } = useOnboardingStep('SelectUsername');
  useExitAnimation();
  return (
    <FormStepPage counter={counter}>
      <UsernameSelection onDone={complete} />
    </FormStepPage>
  );
}
