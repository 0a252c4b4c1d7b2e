import { CategorySelection } from './categories/CategorySelection';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { FormStepPage } from './kit/FormStepPage';

export function CategorySelectionPage() {
  const { counter, complete, skip } = useOnboardingStep('CategorySelection');
  return (
    <FormStepPage counter={counter}>
      <CategorySelection onDone={complete} onSkip={skip} />
    </FormStepPage>
  );
}
