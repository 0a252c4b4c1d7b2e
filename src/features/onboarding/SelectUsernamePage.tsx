import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef } from 'react';
import { useController, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { usernameSchema } from '@/domain/fields';
import { KeyboardAvoidingView } from '@/platform/input/keyboard';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { useUpdateOwnAccount } from '@/services/api/data/useUpdateOwnAccount';
import { useExitAnimation } from '@/shell/onboarding-exit/useExitAnimation';
import { InputError, InputHelper, InputWrapper } from '@/ui/foundation/forms/Form';
import { Input } from '@/ui/foundation/forms/Input';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Text } from '@/ui/foundation/text/Text';
import { StatusIcon, useHandleStatus } from './fields/useHandleStatus';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AnimatedOnboardingButtonContainer } from './kit/AnimatedOnboardingButtonContainer';
import { FormStepPage } from './kit/FormStepPage';
import { OnboardingScreenLayout } from './kit/OnboardingScreenLayout';

export function SelectUsernamePage() {
  const { counter, complete } = useOnboardingStep('SelectUsername');
  useExitAnimation();
  return (
    <FormStepPage counter={counter}>
      <UsernameSelection onDone={complete} />
    </FormStepPage>
  );
}

const resolver = zodResolver(z.object({ username: usernameSchema }));

function UsernameSelection({ onDone }: { onDone: () => void }) {
  const account = useGetAccount();
  const ownHandle = account.data?.account.username ?? '';
  const { showFailure } = useToast();
  const save = useUpdateOwnAccount({
    onSuccess: onDone,
    onError: (error) => showFailure(error, 'Something went wrong saving your username.'),
  });

  const { control, reset } = useForm({ resolver, mode: 'onChange', defaultValues: { username: '' } });
  const { field, fieldState } = useController({ control, name: 'username' });
  const { value: typed, onChange } = field;
  const { status, message, isErrorMessage } = useHandleStatus({
    typed,
    ownHandle,
    problem: fieldState.error?.message,
    isSaving: save.isPending,
  });

  // An account that comes late must not replace what has been typed.
  const isFilled = useRef(false);
  useEffect(() => {
    if (!ownHandle || isFilled.current) return;
    isFilled.current = true;
    reset({ username: ownHandle });
  }, [ownHandle, reset]);

  function type(text: string) {
    isFilled.current = true;
    onChange(text.toLowerCase());
  }

  function claim() {
    Keyboard.dismiss();
    if (typed === ownHandle) onDone();
    else save.mutate({ username: typed });
  }

  const Message = isErrorMessage ? InputError : InputHelper;
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      <OnboardingScreenLayout
        title="claim your handle"
        bodyClassName="justify-start px-5 pt-10"
        body={
          <InputWrapper>
            <Input
              variant="secondary"
              size="xl"
              className="pl-8 font-sans-medium"
              aria-label="Username"
              placeholder="username"
              leftContent={
                <Text allowFontScaling={false} className="font-sans-medium text-xl">
                  @
                </Text>
              }
              rightContent={<StatusIcon status={status} />}
              error={status === 'error'}
              autoFocus
              autoComplete="off"
              autoCapitalize="none"
              autoCorrect={false}
              spellCheck={false}
              keyboardAppearance="dark"
              submitBehavior="submit"
              value={typed}
              onChangeText={type}
            />
            <Message aria-live="polite">{message}</Message>
          </InputWrapper>
        }
        footerClassName="py-2"
        footer={
          <AnimatedOnboardingButtonContainer
            primaryButtonText="Continue"
            primaryButtonLoading={save.isPending}
            primaryButtonDisabled={!account.isFetched || !typed || status === 'error' || status === 'loading'}
            onPressPrimaryButton={claim}
          />
        }
      />
    </KeyboardAvoidingView>
  );
}
