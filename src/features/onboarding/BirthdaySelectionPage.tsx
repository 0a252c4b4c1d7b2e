import { useState } from 'react';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { useUpdateOwnAccount } from '@/services/api/data/useUpdateOwnAccount';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { BirthdaySelector, toBirthday } from './fields/BirthdaySelector';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AnimatedOnboardingButtonContainer } from './kit/AnimatedOnboardingButtonContainer';
import { FormStepPage } from './kit/FormStepPage';
import { OnboardingScreenLayout } from './kit/OnboardingScreenLayout';

export function BirthdaySelectionPage() {
  const { counter, complete, skip } = useOnboardingStep('BirthdaySelection');
  return (
    <FormStepPage counter={counter}>
      <BirthdaySelection onDone={complete} onSkip={skip} />
    </FormStepPage>
  );
}

type Props = { onDone: () => void; onSkip: () => void };

function BirthdaySelection(ways: Props) {
  const { data, isFetched } = useGetAccount();
  return isFetched ? <Choice {...ways} stored={data?.account.dateOfBirth} /> : null;
}

function Choice({ stored, onDone, onSkip }: Props & { stored?: string }) {
  const [day, setDay] = useState(() => (stored ? toBirthday(stored) : undefined));
  const { showFailure } = useToast();
  const save = useUpdateOwnAccount({
    onSuccess: onDone,
    onError: (error) => showFailure(error, 'Something went wrong saving your birthday.'),
  });

  return (
    <OnboardingScreenLayout
      title="let's celebrate you"
      bodyClassName="justify-start pt-10"
      body={<BirthdaySelector selectedDate={day} onDateChange={setDay} />}
      footer={
        <AnimatedOnboardingButtonContainer
          primaryButtonText="Continue"
          primaryButtonDisabled={!day || save.isPending}
          onPressPrimaryButton={() => day && save.mutate({ dateOfBirth: toBirthday(day).toISOString() })}
          onPressSecondaryButton={onSkip}
        />
      }
    />
  );
}
