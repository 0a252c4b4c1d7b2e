import { useProfilePictureUpload } from '@/features/account/useProfilePictureUpload';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { useUpdateOwnAccount } from '@/services/api/data/useUpdateOwnAccount';
import { usePickers } from '@/ui/controls/image-picker/usePickers';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { isDefaultAvi } from '@/ui/foundation/media/AccountAvi';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Text } from '@/ui/foundation/text/Text';
import { PictureArea } from './fields/PictureArea';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AnimatedOnboardingButtonContainer } from './kit/AnimatedOnboardingButtonContainer';
import { FormStepPage, StepFailure } from './kit/FormStepPage';
import { OnboardingScreenLayout } from './kit/OnboardingScreenLayout';

export function ProfilePictureSelectionPage() {
  const { counter, complete, skip } = useOnboardingStep('ProfilePictureSelection');
  return (
    <FormStepPage counter={counter}>
      <ProfilePictureSelection onDone={complete} onSkip={skip} />
    </FormStepPage>
  );
}

function ProfilePictureSelection({ onDone, onSkip }: { onDone: () => void; onSkip: () => void }) {
  const account = useGetAccount();
  const { upload, uri, uploadedUrl, isUploading } = useProfilePictureUpload();
  const { openLibrary: pick } = usePickers({
    options: { mediaTypes: 'images', allowsEditing: true, aspect: [4, 4], quality: 0.7 },
    allowFileUpload: false,
    onImageSelected: upload,
    onDone: () => {},
  });
  const { showFailure } = useToast();
  const save = useUpdateOwnAccount({
    onSuccess: onDone,
    onError: (error) => showFailure(error, 'Something went wrong saving your profile picture.'),
  });

  const failure = failureOf(account);
  if (failure) return <StepFailure {...failure} onSkip={onSkip} />;
  if (!account.data) return null;

  const { avi } = account.data.account;
  const shown = uri ?? (isDefaultAvi(avi) ? undefined : avi);

  return (
    <OnboardingScreenLayout
      title="make it yours"
      body={<PictureArea uri={shown} isUploading={isUploading} onPress={pick} />}
      footer={
        <AnimatedOnboardingButtonContainer
          primaryButtonText="Continue"
          primaryButtonDisabled={isUploading || save.isPending}
          onPressPrimaryButton={() => (uploadedUrl ? save.mutate({ avi: uploadedUrl }) : onSkip())}
          secondaryButtonText="Change photo"
          onPressSecondaryButton={pick}
          secondaryContent={
            !shown && (
              <Text variant="muted" className="text-center">
                Add a photo so people can recognize you on Vexo.
              </Text>
            )
          }
        />
      }
    />
  );
}
